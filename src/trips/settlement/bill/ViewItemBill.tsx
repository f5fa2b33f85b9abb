import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { type ScrollEvent, useFoldingHeader } from '@/components/tabs/fold';
import { Button } from '@/components/view/Button';
import { formatNumber } from '@/core/format/numbers';
import { isOn, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { useSelection } from '@/core/view/useSelection';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { font, space } from '@/Themes/tokens';
import { BillFiles, type ShownFile } from './BillFiles';
import { type Bill, type BillPlan, useBill } from './useBill';
import { ViewNextCost } from './ViewNextCost';

interface Props extends BillPlan {
  /** Something is being sent. */
  busy: boolean;
}

/** The top of a page. Another form begins there, below the unfolded header. */
const atTop = { nativeEvent: { contentOffset: { x: 0, y: 0 } } } as ScrollEvent;

/** The costs of one kind with their bills. */
export function ViewItemBill({ busy, ...plan }: Props) {
  const bill = useBill(plan);
  const [isCarrying, setCarrying] = useState(false);
  const folding = useFoldingHeader();
  const carry = (next: boolean) => {
    setCarrying(next);
    folding.onScroll?.(atTop);
  };
  if (!bill.entry) return null;
  return (
    <FormScroll key={String(isCarrying)} {...folding}>
      {isCarrying ? (
        <ViewNextCost {...plan} bill={bill} cost={bill.entry} busy={busy} onBack={() => carry(false)} />
      ) : (
        <BillForm {...plan} bill={bill} cost={bill.entry} busy={busy} onCarry={() => carry(true)} />
      )}
    </FormScroll>
  );
}

interface FormProps extends Pick<Props, 'document' | 'tab' | 'cost' | 'busy'> {
  bill: Bill;
  onCarry: () => void;
}

function BillForm({ document, tab, cost, bill, busy, onCarry }: FormProps) {
  const { isOpen } = bill;
  const selection = useSelection<ShownFile>();
  const editable = isOpen && !busy;
  const confirmations = (listIn<{ link: string }>(cost.confirmFile) ?? []).map(({ link }, id) => ({
    id,
    photoPath: link,
  }));
  const amount = { editable, keyboardType: 'number-pad', selectTextOnFocus: true } as const;
  return (
    <FaultPlace value={bill.fault}>
      <View style={styles.form}>
        <View style={styles.amounts}>
          <FormGroup
            {...amount}
            title="Chi phí"
            placeholder="Chi phí"
            value={formatNumber(cost.costs, ',')}
            handleChangeForm={bill.writeCosts}
            containerStyle={styles.amount}
          />
          <FormGroup
            {...amount}
            title="Chi phí VAT"
            placeholder="Chi phí VAT"
            value={formatNumber(cost.costVAT, ',')}
            handleChangeForm={bill.writeVAT}
            containerStyle={styles.amount}
          />
        </View>
        <FormGroup
          title="Ghi chú"
          name="note"
          placeholder={isOpen ? 'Nhập ghi chú' : undefined}
          isRequire={isOn(cost.isRequestNote)}
          value={cost.note ?? ''}
          editable={editable}
          multiline
          handleChangeForm={bill.writeNote}
          containerStyle={styles.inset}
        />
        <BillFiles bill={bill} busy={busy} selection={selection} />
        {confirmations.length > 0 && (
          <>
            <AppText role="heading" style={[styles.heading, styles.inset]}>
              Hình xác nhận
            </AppText>
            <PhotoStrip photos={confirmations} columns={4} />
          </>
        )}
        {isOpen && !selection.isOn && (
          <View style={[styles.inset, styles.actions]}>
            {bill.isUnsent && <AppText style={styles.unsent}>Có thay đổi chưa gửi</AppText>}
            <Button icon="paper-plane" title={phrase`Gửi ${tab.nameVN}`} busy={busy} onPress={bill.save} />
            {isOn(document.detail.isCanNext) && (
              <Button kind="quiet" title="Chuyển kỳ sau" disabled={busy} onPress={onCarry} />
            )}
            <Button kind="plain" title={phrase`Bỏ quyết toán ${tab.nameVN}`} disabled={busy} onPress={bill.cancel} />
          </View>
        )}
      </View>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, paddingVertical: space.l },
  inset: { marginHorizontal: space.l },
  amounts: { flexDirection: 'row', gap: space.m, marginHorizontal: space.l },
  amount: { flex: 1 },
  heading: { fontWeight: '600' },
  actions: { gap: space.s },
  unsent: { fontSize: font.small, fontStyle: 'italic', textAlign: 'center' },
});
