import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { Icon } from '@/components/icon/Icon';
import { dayjs, TODAY } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { DashboardItem } from '@/storage/dashboard/DashboardAPI';
import { ColorRand } from '@/Themes/colors';
import { font, radius, shadow, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { details } from '../cards/card';
import { monthGone, paceOf } from '../quickView/month';
import { useOwnItems } from '../quickView/useOwnItems';
import { DashboardRouting } from '../routing/DashboardRouting';
import type { RoutingSummary } from '../routing/days';
import type { SummaryProps } from '../summaries/summary';

interface Kpi {
  Target?: Cell;
  Actual?: Cell;
  Percent?: Cell;
  RTime?: Cell;
}

type Props = Pick<SummaryProps, 'navigation'>;

const day = dayjs(String(TODAY));
const gone = monthGone(day.date(), day.daysInMonth());

/** The employee's targets side by side. Employees who travel from store to store see their distances instead. */
export function TopViewDunmaro({ navigation }: Props) {
  const isOnTheWay = useAppState(({ userinfo }) => userinfo.groupType === 'MER');
  const { data: items } = useOwnItems();
  if (isOnTheWay) {
    // For these employees, the item itself is the summary that the card shows.
    const [routing] = items as RoutingSummary[];
    return <View style={styles.room}>{routing && <DashboardRouting navigation={navigation} data={routing} />}</View>;
  }
  return (
    <Carousel
      count={items.length}
      share={1 / 1.17}
      renderPage={(index) => <TargetCard navigation={navigation} item={items[index] ?? {}} index={index} />}
    />
  );
}

interface CardProps extends Props {
  item: Partial<DashboardItem>;
  index: number;
}

function TargetCard({ navigation, item: { pageName, listMonth, chartName, chartData }, index }: CardProps) {
  const colors = useColors();
  const [kpi = {}] = listIn<Kpi>(chartData) ?? [];
  const { fill, ink } = filled(index ? ColorRand(index) : colors[paceOf(kpi.Percent, gone.percent)]);
  const inked = { color: ink };
  return (
    <Press
      disabled={!pageName}
      onPress={() => navigation.navigate(details, { listMonth })}
      style={[styles.card, { backgroundColor: fill }]}
    >
      <AppText numberOfLines={2} style={[styles.name, inked]}>
        {chartName}
      </AppText>
      <View style={styles.row}>
        <Icon name="dollar-sign" size={26} color={ink} />
        <View style={styles.figures}>
          <FittedText style={[styles.figure, inked]}>{kpi.Target || 0}</FittedText>
          <AppText style={inked}>Chỉ tiêu</AppText>
          <FittedText style={[styles.figure, inked]}>{kpi.Actual || 0}</FittedText>
          <AppText style={inked}>Đã đạt</AppText>
        </View>
        <Icon name="arrow-right" size={18} color={ink} />
        <View style={styles.percent}>
          <AppText style={[styles.large, inked]}>{`${kpi.Percent || '0'}%`}</AppText>
          <AppText style={inked}>{kpi.RTime}</AppText>
        </View>
      </View>
      <MonthBar />
    </Press>
  );
}

function MonthBar() {
  const colors = useColors();
  return (
    <View style={[styles.track, { backgroundColor: colors.light, borderColor: colors.light }]}>
      <View style={[styles.gone, { width: `${gone.filled}%`, backgroundColor: colors[gone.color] }]} />
      <AppText style={[styles.share, { backgroundColor: colors.light }]}>{`${gone.percent.toFixed(2)} %`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { minHeight: 240 },
  card: {
    minHeight: 216,
    justifyContent: 'space-between',
    gap: space.s,
    margin: space.s,
    padding: space.m,
    borderRadius: radius.l,
    boxShadow: shadow.card,
  },
  name: { fontSize: font.title, fontWeight: '700' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  figures: { flex: 1 },
  figure: { fontSize: 20, fontWeight: '700' },
  percent: { alignItems: 'center' },
  large: { fontSize: 30, fontWeight: '700' },
  track: { height: 26, justifyContent: 'center', borderWidth: 3, borderRadius: radius.round, overflow: 'hidden' },
  gone: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  share: { alignSelf: 'center', paddingHorizontal: space.s, borderRadius: 8, fontSize: font.small, fontWeight: '600' },
});
