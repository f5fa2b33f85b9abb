import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { GmailStyleSwipeableRow } from '@/components/swipe/GmailStyleSwipeableRow';
import { phrase } from '@/core/format/text';
import { alertError, Message } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { unknownPlace } from '@/storage/attendance/places';
import { space } from '@/Themes/tokens';
import { MaterialRow } from '../stock/MaterialRow';
import type { Delivery, OrderItem } from './order';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  entries: readonly OrderItem[];
  onChange: (item: OrderItem, count: number | null) => void;
  onRemove: (item: OrderItem) => void;
  delivery: Delivery;
  onDelivery: (change: (now: Delivery) => Partial<Delivery>) => void;
  /** The order is being sent and can't be changed. */
  busy: boolean;
  onSend: () => void;
}

/** The ordered material, with the address and the note for the delivery. */
export function OrderView({ isOpen, onClose, entries, onChange, onRemove, delivery, onDelivery, busy, onSend }: Props) {
  const close = () => !busy && onClose();
  const [, run] = useBusy();
  const findAddress = () => {
    const asked = delivery.address;
    const fail = () => alertError('Không tìm thấy địa chỉ, vui lòng kiểm tra và thử lại');
    const found = ({ address }: { address: string }) => {
      if (address === unknownPlace) return fail();
      // Don't overwrite an address that the user has typed during the search.
      onDelivery((now) => (now.address === asked ? { address } : {}));
    };
    return run(() => AttendantAPI.LocationFromAddress(asked, found, fail));
  };
  const remove = (item: OrderItem) =>
    Message('Chú ý', phrase`Bạn có chắc chắn muốn xóa sản phẩm ${item.POPName} đã đặt này không?`, () =>
      onRemove(item),
    );
  return (
    <AppModal visible={isOpen} onClose={close}>
      <HeaderCustom
        title="Đơn hàng của bạn"
        iconLeft="times"
        leftFunc={close}
        iconRight="cloud-upload-alt"
        rightFunc={onSend}
        busy={busy}
      />
      <FormScroll contentContainerStyle={styles.order}>
        <FormGroup
          title="Địa chỉ nhận hàng"
          placeholder="Nhập địa chỉ nhận hàng"
          value={delivery.address}
          multiline
          editable={!busy}
          handleChangeForm={(address) => onDelivery(() => ({ address }))}
          iconRight="search"
          rightFunc={findAddress}
          disabledRightFunc={busy}
          useClearAndroid={false}
          containerStyle={styles.field}
        />
        <FormGroup
          title="Ghi chú"
          placeholder="Nhập nội dung ghi chú"
          value={delivery.note}
          multiline
          editable={!busy}
          handleChangeForm={(note) => onDelivery(() => ({ note }))}
          useClearAndroid={false}
          containerStyle={styles.field}
        />
        {entries.map((item, index) => (
          <GmailStyleSwipeableRow key={item.POPId} deleteItem={() => remove(item)} enableRight={busy}>
            <MaterialRow image={item.Image} count={item.Quantity} title={phrase`${index + 1}. ${item.POPName}`}>
              <AppText>{`Tồn kho cá nhân : ${item.QuantityMyHouse ?? 0}`}</AppText>
              <NumPad_V2
                item={item}
                value={item.UserInput}
                index={index}
                totalRow={entries.length}
                placeholderText="Số lượng"
                handerNumberChange={onChange}
                upload={busy}
              />
            </MaterialRow>
          </GmailStyleSwipeableRow>
        ))}
      </FormScroll>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  order: { gap: space.s, paddingVertical: space.l },
  field: { marginHorizontal: space.l },
});
