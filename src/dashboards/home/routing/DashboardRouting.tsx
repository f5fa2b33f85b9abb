/*
 * Draws the travel between stores in three forms that share the same parts: a row of three totals
 * and cards for single days. `DashboardRouting` is given a loaded summary, while
 * `DashboardRoutingMain` and `DashboardRoute` load theirs through `useFigures` and pass the rest
 * of its result to the refresh control or the frame. Pressing a day opens its sheet, and the
 * button beside or after the days leads to the monthly report. Until data arrives, the parts are
 * drawn from empty objects, so the totals show their fallbacks.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { deviceHeight, scaleSize } from '@/Themes/sizes';
import { space, touch } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { CardFrame } from '../cards/CardFrame';
import type { CardProps } from '../cards/card';
import { RefreshButton } from '../cards/RefreshButton';
import { useFigures } from '../cards/useFigures';
import { useInk } from '../cards/useInk';
import { AllDays, DayCard } from './DayCard';
import { daysIn, type RoutingDay, type RoutingSummary, routeIn, summaryIn } from './days';
import { showRoutingDay } from './RoutingDaySheet';

/**
 * One colour for each block of `Totals`, matched by position. The three names must differ, because
 * they also serve as React keys there.
 */
type Colors = readonly [actual: keyof Palette, target: keyof Palette, percent: keyof Palette];

/**
 * Both the figures and the press handler may be absent: without figures the row shows its
 * fallbacks, and without a handler it can't be pressed.
 */
interface TotalsProps {
  of?: RoutingSummary;
  colors?: Colors;
  onPress?: () => void;
}

/** The actual value, the planned one and the percentage. */
function Totals({ of = {}, colors = ['warning', 'danger', 'info'], onPress }: TotalsProps) {
  const inked = useInk();
  // A plain `View` when there is nothing to do, so that the row in `DashboardRoute` doesn't act as
  // a button.
  const Row = onPress ? Press : View;
  // The fallbacks differ on purpose of their operators: `||` also replaces 0 and empty text, while
  // `??` replaces only null and undefined. With an actual value of 0, a plan of 8 and no
  // percentage, the figures are "0", 8 and "0%". The planned value has no fallback and stays blank
  // when missing.
  const blocks: [Cell, Cell][] = [
    [of.aValue || '0', of.aLable],
    [of.tValue, of.tLable],
    [of.pValue ?? '0%', of.pLable ?? '%'],
  ];
  return (
    <Row onPress={onPress} style={styles.figures}>
      {blocks.map(([figure, caption], index) => (
        <View key={colors[index]} style={styles.block}>
          <AppText style={[styles.figure, inked(colors[index] ?? 'dark')]}>{figure}</AppText>
          <AppText style={styles.caption}>{caption}</AppText>
        </View>
      ))}
    </Row>
  );
}

/**
 * `color` is for the button at the end of the strip alone; it has to suit whatever background the
 * caller puts behind the days.
 */
interface DaysProps {
  days: readonly RoutingDay[];
  color: string;
  navigation: Navigation;
}

/**
 * A horizontal strip with the days in the order received. The button comes after the last one, and
 * is there even when the list is empty. Each day sits in a box of fixed width, since a scrolling
 * row gives its children no width to share.
 */
const Days = ({ days, color, navigation }: DaysProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.days}>
    {days.map((day, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: days are identified by their index
      <View key={index} style={styles.day}>
        <DayCard day={day} title={day.workDate} onPress={() => void showRoutingDay(day)} />
      </View>
    ))}
    <AllDays color={color} onPress={() => navigation.navigate('routingmonth')} />
  </ScrollView>
);

interface Props {
  navigation: Navigation;
  data?: RoutingSummary;
}

/** The latest days of travel between stores. The caller has loaded the summary. */
export function DashboardRouting({ navigation, data }: Props) {
  const { primary, light } = useColors();
  // The title and the button for all days lie directly on this fill, so both take the matching
  // `ink`. The totals have a light ground of their own.
  const { fill, ink } = filled(primary);
  return (
    <View style={[styles.ground, { backgroundColor: fill }]}>
      {!!data?.titleChart && <AppText style={[styles.title, { color: ink }]}>{data.titleChart}</AppText>}
      <View style={{ backgroundColor: light }}>
        <Totals of={data} onPress={() => navigation.navigate('attendanthistory')} />
      </View>
      <Days days={daysIn(data)} color={ink} navigation={navigation} />
    </View>
  );
}

/** Like `DashboardRoute`, but only with the latest day. */
export function DashboardRoutingMain({ navigation, typeDashboard }: CardProps) {
  // The accent colour is used here because this form lays no coloured ground behind the button.
  const { accent } = useColors();
  const { data, ...figures } = useFigures(typeDashboard, summaryIn);
  // Only the first day of the list is used. With no days yet, the empty object gives a card with 0
  // visited and 0 planned stores instead of a crash on `day.workDate`.
  const [day = {}] = daysIn(data);
  return (
    <View style={styles.main}>
      <View style={styles.head}>
        <View style={{ flex: 1 }}>
          <Totals
            of={data}
            colors={['success', 'warning', 'info']}
            onPress={() => navigation.navigate('attendanthistory')}
          />
        </View>
        <RefreshButton of={figures} />
      </View>
      <View style={styles.head}>
        <View style={{ flex: 1 }}>
          <DayCard day={day} title={day.workDate} onPress={() => void showRoutingDay(day)} />
        </View>
        <AllDays color={accent} onPress={() => navigation.navigate('routingmonth')} />
      </View>
    </View>
  );
}

/** A card that loads the latest days of travel between stores. */
export function DashboardRoute({ navigation, typeDashboard }: CardProps) {
  const { accent } = useColors();
  // `routeIn` yields the title, the summary and the days in one object. The days wait for it,
  // whereas the totals and the fallback title are drawn at once.
  const { data, ...figures } = useFigures(typeDashboard, routeIn);
  return (
    <CardFrame
      icon="chart-line"
      title={data?.chartName || 'Thống kê quãng đường'}
      figures={figures}
      style={{ minHeight: deviceHeight / 5 }}
    >
      <Totals of={data?.summary} />
      {data && <Days days={data.days} color={accent} navigation={navigation} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, paddingTop: space.xs, paddingBottom: space.s, gap: space.xs },
  title: { fontSize: 14, fontWeight: '700', textAlign: 'center' },
  figures: { flexDirection: 'row', minHeight: touch, paddingVertical: space.xs },
  block: { flex: 1, alignItems: 'center' },
  figure: { fontSize: scaleSize(22), fontWeight: '700' },
  caption: { fontSize: scaleSize(12), textAlign: 'center' },
  days: { gap: space.s, paddingHorizontal: space.m },
  day: { width: 170 },
  main: { minHeight: deviceHeight / 5, gap: space.s, padding: space.m },
  head: { flexDirection: 'row', alignItems: 'center' },
});
