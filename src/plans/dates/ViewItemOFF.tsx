import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { space } from '@/Themes/tokens';
import { decisionColor } from '../parts/decisionColor';
import { noLeave, noReason, type PlanRow } from './datePlan';
import type { Picking } from './PlanPicker';

interface Props {
  day: PlanRow;
  isOpen: boolean;
  /** The reason is one that the user has to tell in the note. With other reasons the note is not sent. */
  hasOwnReason: boolean;
  reasonLabel: string;
  onPick: (picking: Picking) => void;
  onNote: (text: string) => void;
  actionUnPlanOFF: () => unknown;
}

/** The leave of the day, and the decision on it. */
export function ViewItemOFF({ day, isOpen, hasOwnReason, reasonLabel, onPick, onNote, actionUnPlanOFF }: Props) {
  const colors = useColors();
  const { dark, light, tomato, bluenavylight } = colors;
  const { colorStatusShift, shiftChange, reasonName, shiftName } = day;
  const statusColor = !colorStatusShift || colorStatusShift === '#' ? dark : colorStatusShift;
  const lines: [text: string | null | undefined, color: string][] = [
    [day.phepTon, tomato],
    [shiftName && `Ca hiện tại: ${shiftName}`, bluenavylight],
    [day.shiftStatus, statusColor],
    [day.supNote, statusColor],
    [day.statusChangeShop, decisionColor(day.confirmShop, colors)],
  ];
  const canChange = isOpen && !isOn(day.isLockShift);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.lines}>
          {lines.map(
            ([text, color], index) =>
              !!text && (
                // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
                <AppText key={index} style={{ color: readable(color, light) }}>
                  {text}
                </AppText>
              ),
          )}
        </View>
        {isOn(day.isUnPlan) && <Button kind="danger" title="Gỡ phép" disabled={!isOpen} onPress={actionUnPlanOFF} />}
      </View>
      <Labelled name="shiftChange" answer={shiftChange}>
        <ChosenField text={shiftChange} hint={noLeave} isOpen={canChange} onPress={() => onPick('SHIFT')} />
      </Labelled>
      <Labelled name="reasonName" answer={reasonName} label={reasonLabel}>
        <ChosenField text={reasonName} hint={noReason} isOpen={canChange} onPress={() => onPick('NOTE')} />
      </Labelled>
      <FormGroup
        name="notes"
        editable={canChange && hasOwnReason}
        placeholder="Ghi chú..."
        value={hasOwnReason || !day.isNoted ? (day.notes ?? '') : ''}
        handleChangeForm={onNote}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  lines: { flex: 1, gap: space.xs },
});
