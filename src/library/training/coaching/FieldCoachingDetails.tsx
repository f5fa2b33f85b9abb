import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaultPlace, useFault } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { decimalIn } from '@/components/number/rules';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { ListRow } from '@/components/view/ListRow';
import { type Checks, runChecks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { asksToSend } from '@/reports/kit/rules/usual';
import type { CoachingCriterionRow, CoachingEmployeeRow } from '@/storage/library/coaching';
import { font, space, touch } from '@/Themes/tokens';
import { carried, criteriaOf, evaluationsOf, hasScore, type Line, linesOf, withScore } from './scores';

interface Payload {
  employee: CoachingEmployeeRow;
  /** Saves the criteria that the function returns for the employee. */
  onChange: (make: (employee: CoachingEmployeeRow) => CoachingCriterionRow[]) => void;
  /** Sends the criteria and returns whether the server has accepted them. */
  onSend: (criteria: CoachingCriterionRow[]) => Promise<boolean>;
}

const checks: Checks<Line[]> = [
  (lines) => {
    const line = lines.find(({ criterion }) => !hasScore(criterion));
    const text = phrase`Chưa chấm điểm ${line?.criterion.ItemName}`;
    return line && { text, title: 'Chú ý', at: { row: line, field: 'ItemValue' } };
  },
  asksToSend('Thông báo', 'Có', 'Không'),
];

/** The criteria of the chosen evaluations, each with its score. */
function FieldCoachingDetails({ payload, close, hold }: SheetProps<Payload>) {
  const { employee, onChange, onSend } = payload;
  const { accent } = useColors();
  const [criteria, setCriteria] = useState(() => criteriaOf(employee));
  const lines = linesOf(criteria, evaluationsOf(employee));
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const isSent = isOn(employee.isUploaded);

  const score = (index: number, value: number | null) => {
    setCriteria((known) => withScore(known, index, value));
    onChange((now) => withScore(criteriaOf(now), index, value));
  };
  const send = () =>
    run(async () => {
      if (!(await runChecks(checks, lines, { showPlace }))) return;
      hold(true);
      const isAccepted = await onSend(carried(lines)).finally(() => hold(false));
      if (isAccepted) close();
    });
  return (
    <View style={styles.sheet}>
      <View style={styles.top}>
        <Press aria-label="Đóng" disabled={busy} onPress={() => close()} style={styles.close}>
          <Icon name="times" size={20} />
        </Press>
        <AppText role="heading" style={[styles.name, { color: accent }]}>
          {phrase`${employee.EmployeeCode} - ${employee.EmployeeName}`}
        </AppText>
        {!isSent && lines.length > 0 && <Button title="Gửi" icon="cloud-upload-alt" busy={busy} onPress={send} />}
      </View>
      <FaultPlace value={fault}>
        <GroupedList
          rows={lines}
          id="place"
          levels={[{ by: 'ParentId', title: ({ criterion }) => criterion.GroupName ?? '' }]}
          extraData={busy}
          renderRow={({ place, criterion }, index) => (
            <ListRow>
              <AppText style={styles.label}>{phrase`${index + 1}. ${criterion.ItemName}`}</AppText>
              <NumberField
                isDecimal
                name="ItemValue"
                label={criterion.ItemName ?? undefined}
                placeholder={phrase`${criterion.MinScore}-${criterion.MaxScore}`}
                value={hasScore(criterion) ? decimalIn(String(criterion.ItemValue)) : null}
                editable={!isSent && !busy}
                index={index}
                totalRow={lines.length}
                onChange={(value) => score(place, value)}
                style={styles.score}
              />
            </ListRow>
          )}
          empty="Bài đánh giá chưa có tiêu chí"
        />
      </FaultPlace>
    </View>
  );
}

export const showScores = registerSheet('detailcoaching', FieldCoachingDetails, { full: true });

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingRight: space.l, paddingBottom: space.m },
  close: { width: touch + space.s, height: touch, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, fontSize: font.title, fontWeight: '700' },
  label: { flex: 1 },
  score: { width: 88 },
});
