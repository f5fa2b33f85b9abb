import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useCentring } from '@/components/chips/useCentring';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { MonthPlanShift } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Props {
  shifts: readonly MonthPlanShift[];
  /** Its code. */
  chosen: string | null;
  onPress: (shift: MonthPlanShift) => void;
}

const shortened = (name: string) => (name.length < 20 ? name : `${name.slice(0, 16)}...`);

/** The working shifts, each with its name under its code. */
export function ShiftChips({ shifts, chosen, onPress }: Props) {
  const { info, surface, dark } = useColors();
  const { row, onRowLayout, onItemLayout, centre } = useCentring(chosen ?? undefined);
  const showChosen = useEffectEvent((code: string | null) => centre(code ?? undefined));
  useEffect(() => showChosen(chosen), [chosen]);
  return (
    <ScrollView
      ref={row}
      horizontal
      onLayout={onRowLayout}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {shifts.map((shift) => {
        const isChosen = shift.shiftCode === chosen;
        const { fill, letters } = isChosen ? filled(info) : { fill: surface, letters: dark };
        return (
          <Press
            key={shift.shiftCode}
            aria-pressed={isChosen}
            onLayout={(event) => onItemLayout(shift.shiftCode, event)}
            onPress={() => onPress(shift)}
            style={[styles.chip, { backgroundColor: fill }]}
          >
            <AppText style={[styles.code, { color: letters }]}>{shift.shiftCode}</AppText>
            <AppText style={[styles.name, { color: letters }]}>{shortened(shift.shiftName ?? '')}</AppText>
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, marginVertical: space.s },
  chips: { gap: space.s, paddingHorizontal: space.l },
  chip: {
    minHeight: touch,
    minWidth: touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
  code: { fontWeight: '700' },
  name: { fontSize: font.tiny },
});
