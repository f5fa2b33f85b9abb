import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { ScheduleLeaveType } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, space, touch } from '@/Themes/tokens';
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
      <FormScroll contentContainerStyle={styles.form}>
        <FormGroup
          editable
          multiline
          name="leaveReason"
          title="Lý do nghỉ phép"
          placeholder="Ghi chú..."
          value={leaveReason}
          handleChangeForm={(text) => onChange({ leaveReason: text })}
          onClearTextAndroid={() => onChange({ leaveReason: null })}
        />
        {types.map((type) => {
          const isChosen = type.ShiftCode === leaveType?.ShiftCode;
          return (
            <LeaveType
              key={type.ShiftCode}
              type={type}
              isChosen={isChosen}
              onPress={() => onChange({ leaveType: isChosen ? undefined : type })}
            />
          );
        })}
      </FormScroll>
      <Button title="Xác nhận" icon="check" color={success} onPress={onConfirm} style={styles.confirm} />
    </>
  );
}

interface TypeProps {
  type: ScheduleLeaveType;
  isChosen: boolean;
  onPress: () => void;
}

function LeaveType({ type: { ShiftCode, ShiftName, ShiftNameVN }, isChosen, onPress }: TypeProps) {
  const { dark, light, grayLight, greydark, red } = useColors();
  const { fill, letters } = isChosen ? filled(red) : { fill: light, letters: dark };
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.type, { backgroundColor: fill, borderColor: grayLight }]}
    >
      <Badge text={ShiftCode} color={greydark} />
      <View style={styles.names}>
        <AppText style={[styles.name, { color: letters }]}>{ShiftNameVN}</AppText>
        <AppText style={[styles.other, { color: letters }]}>{ShiftName}</AppText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.s, paddingHorizontal: space.l, paddingBottom: space.m },
  type: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  names: { flex: 1 },
  name: { fontWeight: '600' },
  other: { fontSize: font.small },
  confirm: { marginHorizontal: space.l, marginVertical: space.s },
});
