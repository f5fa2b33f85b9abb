/*
 * Turns the employee's own dashboard items into a carousel with one page per item. Each page sets
 * the progress of the calendar month above the target and the actual value, which come from the
 * first entry of the item's chart data. Items arrive through `useOwnItems`, which supplies empty
 * ones until the first reply, so everything drawn here must bear missing fields.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { Icon } from '@/components/icon/Icon';
import { dayjs, TODAY } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { deviceHeight, scaleSize } from '@/Themes/sizes';
import { radius, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { details } from '../cards/card';
import { PercentView } from '../cards/PercentView';
import type { SummaryProps } from '../summaries/summary';
import { useOwnItems } from './useOwnItems';

interface Kpi {
  Unit?: Cell;
  Target?: Cell;
  Actual?: Cell;
}

/**
 * Worked out once when the module is loaded, and shared by the pages. On the 15th of a month of 30
 * days, the bar gets 15 as its actual value and 30 as its target.
 */
const day = dayjs(String(TODAY));

/** The employee's targets, a page for each, with how much of the month has gone. */
export function QuickViewFerrox({ navigation }: Pick<SummaryProps, 'navigation'>) {
  // Before the first reply this holds two empty items, so the carousel starts with two blank
  // pages.
  const { data: items } = useOwnItems();
  return (
    <Carousel
      count={items.length}
      renderPage={(index) => {
        // The fallback covers an index past the end of the list, for instance when a reload brings
        // fewer items than before.
        const { pageName, listMonth, chartName, chartData } = items[index] ?? {};
        // Two fallbacks are needed: `?? []` for chart data that yields no list, and `= {}` for a
        // list without entries. Further entries are ignored.
        const [kpi = {}] = listIn<Kpi>(chartData) ?? [];
        // `pageName` serves only to tell whether the page can be pressed; an empty item has none
        // and leads nowhere. The screen opened gets `listMonth` alone.
        return (
          <Press disabled={!pageName} onPress={() => navigation.navigate(details, { listMonth })} style={styles.page}>
            <PercentView actual={day.date()} target={day.daysInMonth()} width="100%" />
            <AppText style={styles.unit}>{kpi.Unit}</AppText>
            <AppText numberOfLines={7} style={styles.name}>
              {chartName}
            </AppText>
            <View style={styles.figures}>
              <Figure icon="clock" color="danger" value={kpi.Target} />
              <Figure icon="dollar-sign" color="info" value={kpi.Actual} />
            </View>
          </Press>
        );
      }}
    />
  );
}

/** The name under which the editions Wexla and Brannoc use it. */
export { QuickViewFerrox as QuickViewBRW };

/**
 * A pill with an icon and one figure. Its background and its text colour come as a pair from
 * `filled`, so change them together.
 */
function Figure({ icon, color, value }: { icon: string; color: 'danger' | 'info'; value: Cell }) {
  const { fill, ink } = filled(useColors()[color]);
  return (
    <View style={[styles.pill, { backgroundColor: fill }]}>
      <Icon name={icon} size={18} color={ink} />
      <FittedText style={[styles.figure, { color: ink }]}>{value}</FittedText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { minHeight: deviceHeight * 0.26, justifyContent: 'space-between', gap: space.s, padding: space.s },
  unit: { fontSize: scaleSize(26), fontWeight: '700', textAlign: 'center' },
  name: { fontSize: scaleSize(15), textAlign: 'center' },
  figures: { flexDirection: 'row', gap: space.s },
  pill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    borderRadius: radius.round,
  },
  figure: { flex: 1, fontSize: 20, fontWeight: '700', textAlign: 'center' },
});
