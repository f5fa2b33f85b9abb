/*
 * Shows the proposed materials in a modal, where their quantities can be changed or removed and a
 * delivery address typed. The rows belong to the caller and each change goes back through
 * `onChange`. Only the address is kept here, until `onSend` hands it over. While `busy` is set,
 * closing, typing and removing are blocked, so the order on the screen stays the one being sent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { AppModal } from '@/components/modal/AppModal';
import { NumberField } from '@/components/number/NumberField';
import { EmptyState } from '@/components/view/EmptyState';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import type { POPStockRow } from '@/storage/materials/warehouse';
import { space, touch } from '@/Themes/tokens';
import { MaterialRow } from '../stock/MaterialRow';

interface Props {
  /**
   * The caller passes only proposed rows, so a row leaves the cart as soon as it no longer counts
   * as proposed.
   */
  rows: readonly POPStockRow[];
  /**
   * The two empty values differ: '' keeps the row in the cart with an empty field, undefined takes
   * it out. See `isProposed`.
   */
  onChange: (row: POPStockRow, UserInput: string | undefined) => void;
  /** The order is being sent and can't be changed. */
  busy: boolean;
  /**
   * Gets the address as typed, even if it is empty. The caller checks it before sending.
   */
  onSend: (address: string) => void;
  onClose: () => void;
}

/** The material ordered from a warehouse, and the address for the delivery. */
export const Cart = ({ isOpen, ...cart }: Props & { isOpen: boolean }) => (
  <AppModal visible={isOpen} isLocked={cart.busy} onClose={cart.onClose}>
    <CartForm {...cart} />
  </AppModal>
);

/** Each opening begins with an empty address. */
function CartForm({ rows, onChange, busy, onSend, onClose }: Props) {
  // Kept in the form and not in `Cart`, which stays mounted while the modal is closed.
  const [address, setAddress] = useState('');
  // The field works with numbers and the row with text, so values are converted both ways: '12'
  // goes in as 12 and comes back as '12'. A cleared field gives null, which becomes '' and so
  // keeps the row while the user types another number.
  return (
    <>
      <HeaderCustom
        title="Đơn hàng"
        iconLeft="times"
        leftFunc={!busy && onClose}
        iconRight="cloud-upload-alt"
        titleRight="Upload"
        rightFunc={() => onSend(address)}
        busy={busy}
      />
      <FormScroll contentContainerStyle={styles.cart}>
        <FormGroup
          title="Địa chỉ nhận: "
          multiline
          editable={!busy}
          value={address}
          handleChangeForm={setAddress}
          useClearAndroid={false}
          containerStyle={styles.address}
        />
        {!rows.length && <EmptyState text="Chưa có đề xuất" />}
        {rows.map((row) => (
          <MaterialRow key={row.popId} image={row.image} title={row.popName}>
            <AppText>{`Tồn kho cá nhân: ${row.quantityMyHouse ?? 0}`}</AppText>
            <View style={styles.line}>
              <AppText>Đề xuất: </AppText>
              <NumberField
                value={row.UserInput ? Number(row.UserInput) : null}
                onChange={(count) => onChange(row, String(count ?? ''))}
                label={phrase`Đề xuất ${row.popName}`}
                editable={!busy}
                style={styles.field}
              />
              <Remove name={row.popName} disabled={busy} onPress={() => onChange(row, undefined)} />
            </View>
          </MaterialRow>
        ))}
      </FormScroll>
    </>
  );
}

/**
 * The label contains the name of the material, so a screen reader can tell the buttons of the rows
 * apart. The press goes through `removeOne` instead of calling `onPress` directly.
 */
function Remove({ name, disabled, onPress }: { name: string | null; disabled: boolean; onPress: () => void }) {
  const { danger } = useColors();
  return (
    <Press
      aria-label={phrase`Xoá ${name}`}
      disabled={disabled}
      onPress={() => removeOne(onPress)}
      style={styles.remove}
    >
      <Icon name="trash" size={18} color={danger} />
    </Press>
  );
}

/**
 * `touch` sets the size of the pressable area, independent of the icon's 18.
 */
const styles = StyleSheet.create({
  cart: { paddingVertical: space.l },
  address: { marginHorizontal: space.l, marginBottom: space.s },
  line: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  remove: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
