import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled, readable } from '@/core/view/readable';
import type { MonthPlanDay } from '@/storage/plans/WorkingPlanAPI';
import { font, radius, space } from '@/Themes/tokens';
import { entriesOf } from './month';

/** A day in the grid: its shift with the number of stores, or the reason for leave, over a bar that tells its state. */
export function DayItem({ day }: { day: MonthPlanDay }) {
  const { success, danger, warning, light, transparent } = useColors();
  const entries = entriesOf(day);
  const [first] = entries;
  const isWork = first?.ShiftType === 'ON';
  const { fill, ink } = filled(isWork ? success : danger);
  const state = isOn(first?.Status, 3) ? warning : isOn(first?.Status) ? success : transparent;
  return (
    <View style={[styles.day, !isOn(day.enableDay) && styles.dimmed]}>
      <AppText style={styles.date} maxFontSizeMultiplier={1}>
        {dayjs(day.date).format('D/M')}
      </AppText>
      {first && (
        <View style={[styles.shift, { backgroundColor: fill }]}>
          <AppText style={[styles.code, { color: ink }]} maxFontSizeMultiplier={1}>
            {first.ShiftCode}
          </AppText>
          {isWork && (
            <AppText style={[styles.count, { color: ink }]} maxFontSizeMultiplier={1}>
              {entries.length}
            </AppText>
          )}
        </View>
      )}
      {!!first?.Note && (
        <AppText numberOfLines={2} style={[styles.note, { color: readable(danger, light) }]} maxFontSizeMultiplier={1}>
          {first.Note}
        </AppText>
      )}
      <View style={[styles.state, { backgroundColor: state }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, alignSelf: 'stretch', alignItems: 'center', gap: 2, paddingBottom: space.xs },
  dimmed: { opacity: 0.4 },
  date: { fontSize: font.small, fontWeight: '600' },
  shift: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 3,
    borderRadius: radius.s,
    paddingHorizontal: space.xs,
    paddingVertical: 1,
  },
  code: { fontSize: font.tiny, fontWeight: '700' },
  count: { fontSize: 10 },
  note: { fontSize: 10, textAlign: 'center' },
  state: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3 },
});
