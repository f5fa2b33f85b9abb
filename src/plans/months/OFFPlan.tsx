import { ScrollView, StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Badge } from '@/components/view/Badge';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { MonthPlanShift } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import type { DayChoice } from './dayChoice';

interface Props {
  shifts: readonly MonthPlanShift[];
  choice: DayChoice;
  isOpen: boolean;
  onChange: (change: Partial<DayChoice>) => void;
}

/** Why a day is free. */
export function OFFPlan({ shifts, choice: { code, note }, isOpen, onChange }: Props) {
  const { danger, light, dark, grayLight, greydark } = useColors();
  const write = (text: string) => onChange({ note: text || null });
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.panel}>
      <FormGroup
        editable={isOpen}
        title="Lý do nghỉ phép"
        placeholder="Ghi chú..."
        value={note ?? ''}
        handleChangeForm={write}
        onClearTextAndroid={write}
        containerStyle={styles.note}
      />
      {shifts
        .filter(({ shiftGroup }) => shiftGroup === 'OFF')
        .map(({ shiftCode, shiftName, shiftNameVN }) => {
          const isChosen = shiftCode === code;
          const { fill, letters } = isChosen ? filled(danger) : { fill: light, letters: dark };
          return (
            <Press
              key={shiftCode}
              aria-pressed={isChosen}
              onPress={() => onChange({ code: isChosen ? null : shiftCode })}
              style={[styles.reason, { backgroundColor: fill, borderColor: grayLight }]}
            >
              <View style={styles.code}>
                <Badge text={shiftCode} color={greydark} />
              </View>
              <View style={styles.names}>
                <AppText style={[styles.name, { color: letters }]}>{shiftNameVN}</AppText>
                <AppText style={[styles.other, { color: letters }]}>{shiftName}</AppText>
              </View>
            </Press>
          );
        })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  note: { margin: space.l },
  reason: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  code: { minWidth: 48, alignItems: 'center' },
  names: { flex: 1 },
  name: { fontWeight: '600' },
  other: { fontSize: font.small },
});
