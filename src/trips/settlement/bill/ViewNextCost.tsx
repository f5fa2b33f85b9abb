import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FaultPlace, useFault } from '@/components/form/fault';
import { Button } from '@/components/view/Button';
import { formatNumber } from '@/core/format/numbers';
import { phrase } from '@/core/format/text';
import { MessageInfo } from '@/core/overlay/dialogs';
import { AppText } from '@/core/view/AppText';
import { useDraft } from '@/storage/drafts/useDraft';
import { font, space } from '@/Themes/tokens';
import { carriedBy, type Part, partsOf } from './amounts';
import type { Bill, BillPlan } from './useBill';

interface Props extends Pick<BillPlan, 'document' | 'tab' | 'cost'> {
  bill: Bill;
  busy: boolean;
  onBack: () => void;
}

interface CarryOver {
  carried?: number;
  note?: string;
}

const fields: readonly [part: Part, title: string, refusal: string][] = [
  ['costs', 'Chi phí tồn', 'Chi phí tồn không được lớn hơn tổng chi phí!'],
  ['nextCosts', 'Chi phí chuyển kỳ sau', 'Chi phí chuyển không được lớn hơn tổng chi phí!'],
];

/** The form that carries a part of the costs over to the next month. */
export function ViewNextCost({ document, tab, cost, bill, busy, onBack }: Props) {
  const [fault, showPlace] = useFault();
  const draft = useDraft<CarryOver>(`TRIP CARRY ${document.detail.detailId} ${tab.ref_Name}`);
  const { carried, note = '' } = draft.value ?? {};
  const parts = partsOf(cost, carried);
  const split = (part: Part, text: string, refusal: string) => {
    const next = carriedBy(part, text, parts);
    if (next === undefined) MessageInfo(refusal);
    else void draft.write({ carried: next });
  };
  const write = (text: string) => {
    fault?.end();
    void draft.write({ note: text });
  };
  return (
    <FaultPlace value={fault}>
      <View style={styles.form}>
        <AppText role="heading" style={styles.title}>
          {phrase`Chuyển chi phí ${tab.nameVN} sang kỳ sau`}
        </AppText>
        {fields.map(([part, title, refusal]) => (
          <FormGroup
            key={part}
            title={title}
            placeholder="Chi phí"
            value={formatNumber(parts[part], ',')}
            editable={!busy}
            keyboardType="number-pad"
            selectTextOnFocus
            handleChangeForm={(text) => split(part, text, refusal)}
          />
        ))}
        <FormGroup
          title="Ghi chú"
          name="note"
          placeholder="Nhập ghi chú"
          isRequire
          value={note}
          editable={!busy}
          multiline
          handleChangeForm={write}
        />
        <View style={styles.actions}>
          <Button kind="quiet" title="Quay lại" disabled={busy} onPress={onBack} style={styles.action} />
          <Button
            title="Gửi thông tin chuyển"
            busy={busy}
            onPress={() => bill.carryOver(parts, note, showPlace, draft.end)}
            style={styles.action}
          />
        </View>
      </View>
    </FaultPlace>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, padding: space.l },
  title: { fontSize: font.title, fontWeight: '700' },
  actions: { flexDirection: 'row', gap: space.m },
  action: { flex: 1 },
});
