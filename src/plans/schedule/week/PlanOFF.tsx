import { StyleSheet } from 'react-native';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import type { ScheduleLeaveType } from '@/storage/plans/WorkingPlanAPI';
import { space } from '@/Themes/tokens';
import { LeaveForm } from '../../parts/LeaveForm';
import type { DayEntries } from './dayEntries';

interface Props extends Pick<DayEntries, 'leaveReason' | 'leaveType'> {
  types: readonly ScheduleLeaveType[];
  onChange: (change: Partial<DayEntries>) => void;
  onConfirm: () => unknown;
}

/** Leave for the whole day. */
export function PlanOFF({ types, leaveReason, leaveType, onChange, onConfirm }: Props) {
  const { success } = useColors();
  return (
    <>
      <LeaveForm
        types={types.map(({ ShiftCode, ShiftNameVN, ShiftName }) => ({
          code: ShiftCode,
          name: ShiftNameVN,
          otherName: ShiftName,
        }))}
        chosen={leaveType?.ShiftCode}
        onChoose={(code) => onChange({ leaveType: types.find(({ ShiftCode }) => ShiftCode === code) })}
        note={leaveReason}
        onNote={(note) => onChange({ leaveReason: note })}
      />
      <Button title="Xác nhận" icon="check" color={success} onPress={onConfirm} style={styles.confirm} />
    </>
  );
}

const styles = StyleSheet.create({ confirm: { marginHorizontal: space.l, marginVertical: space.s } });
