import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { OfficeDayItem } from '@/storage/plans/WorkingPlanAPI';
import { namedColor } from '@/Themes/palettes';
import { radius, space } from '@/Themes/tokens';
import { detailOf } from '../requests/kinds';

/** When an employee came and left on a day. */
export function OfficeAttendant({ item }: { item: OfficeDayItem }) {
  const colors = useColors();
  const detail = detailOf(item);
  const facts = [
    ['arrow-downward', colors.yellowdark, detail.TimeCI, namedColor(detail.HighlightCI, colors)],
    ['arrow-upward', colors.tomato, detail.TimeCO, namedColor(detail.HighlightCO, colors)],
    ['timelapse', colors.success, detail.TotalTime, namedColor(detail.HighlightTotalTime, colors)],
    ['work', colors.info, detail.WPShift, colors.blacklight],
  ] as const;
  return (
    <View style={styles.attendance}>
      <AppText style={[styles.title, { color: readable(colors.info, colors.backgroundContent) }]}>
        {item.titlePage}
      </AppText>
      <View style={styles.facts}>
        {facts.map(([icon, color, text, ink = colors.dark]) => (
          <View key={icon} style={[styles.fact, { backgroundColor: colors.light, borderColor: colors.surface }]}>
            <Icon name={icon} type="material" size={20} color={readable(color, colors.light)} />
            <AppText style={[styles.text, { color: readable(ink, colors.light) }]}>{text}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  attendance: { gap: space.s },
  title: { fontStyle: 'italic', fontWeight: '600' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  fact: {
    flexGrow: 1,
    flexBasis: '45%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.m,
    borderWidth: 1,
  },
  text: { flex: 1, fontWeight: '600' },
});
