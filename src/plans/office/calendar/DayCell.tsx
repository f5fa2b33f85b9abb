import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled, readable } from '@/core/view/readable';
import type { OfficeDayCell } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { font, radius } from '@/Themes/tokens';
import { marksOf } from './month';

interface Props {
  day: OfficeDayCell;
  ground: string;
}

/** A day of the month: its shift, and what was asked for. */
export function DayCell({ day, ground }: Props) {
  const colors = useColors();
  const shift = filled(day.ShiftHighLight || colors.primary);
  const inked = (color: string) => ({ color: readable(color, ground) });
  return (
    <>
      <AppText maxFontSizeMultiplier={1} style={[styles.number, inked(day.DayOfWeek ? colors.greylight : colors.red)]}>
        {day.DayValue}
      </AppText>
      {!!day.ShiftType && (
        <View style={[styles.shift, { backgroundColor: shift.fill }]}>
          <AppText maxFontSizeMultiplier={1} style={[styles.mark, { color: shift.ink }]}>
            {day.ShiftType + (day.OTValue ?? '')}
          </AppText>
        </View>
      )}
      {marksOf(day).map(({ color, text }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <AppText key={index} maxFontSizeMultiplier={1} style={[styles.mark, inked(namedColor(color, colors) ?? color)]}>
          {text}
        </AppText>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  number: { fontSize: font.small, fontWeight: '600' },
  shift: { minWidth: 24, borderRadius: radius.s, paddingHorizontal: 2, paddingVertical: 1, marginBottom: 2 },
  mark: { fontSize: font.tiny, fontWeight: '700', textAlign: 'center' },
});
