/*
 * Shows one month of travel as a two-column list of days under a card of totals. `usePeriodData`
 * holds the chosen month and its days, `PeriodPage` draws the frame and lets the user choose
 * another, and the rows it hands back feed both the list and the header. The totals are derived
 * from those same rows, so they can't refer to another month than the days below.
 */
import { StyleSheet, View } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { Doughnut } from '@/components/charts/Doughnut';
import { GroupedList } from '@/components/list/GroupedList';
import { chooseMonth } from '@/components/period/MonthSheet';
import { Card } from '@/components/view/Card';
import type { ScreenProps } from '@/core/navigation/navigation';
import { dataOf } from '@/core/request/dataOf';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { usePeriodData } from '@/core/view/usePeriodData';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { PeriodPage } from '../../parts/PeriodPage';
import { startMonth } from '../../parts/startMonth';
import { DayCard } from './DayCard';
import { averageDistance, type RoutingDay, totalOf, weekdayOf } from './days';
import { showRoutingDay } from './RoutingDaySheet';

/** How far the employee has travelled between stores in a month, day by day. */
export function RoutingReport({ navigation }: ScreenProps) {
  // The period is the state that drives the page: its month and year go into the request, and its
  // names into the title.
  const days = usePeriodData<MonthChoice, RoutingDay[]>({
    initialPeriod: startMonth,
    // The API method reports through a callback, which `dataOf` adapts to what the hook loads.
    // Month and year are optional in the choice, hence the zeros.
    load: ({ month = 0, year = 0 }) => dataOf((onDays) => DashboardAPI.RoutingMonthLy(month, year, onDays)),
  });
  const { monthname, yearname } = days.period;
  // The second argument to `showRoutingDay` marks the day as part of the monthly report, which
  // numbers the legs and lets a press on the totals close the sheet.
  return (
    <PeriodPage
      navigation={navigation}
      title={`Routing ${monthname} ${yearname}`}
      of={days}
      choose={chooseMonth}
      icon="search"
      busyText="Đang tải..."
    >
      {(rows) => (
        <GroupedList
          rows={rows}
          columns={2}
          header={<HeaderSumaryView days={rows} />}
          renderRow={(day) => (
            <View style={styles.day}>
              <DayCard day={day} title={weekdayOf(day)} onPress={() => void showRoutingDay(day, true)} />
            </View>
          )}
        />
      )}
    </PeriodPage>
  );
}

/** The totals of the month. */
function HeaderSumaryView({ days }: { days: readonly RoutingDay[] }) {
  const { primary, grayLight } = useColors();
  // The hole in the ring shows the server's own text, `PercentPlan`, whereas the slices are
  // computed from `PercentValue`.
  const total = totalOf(days);
  // A fraction, not a percentage, held between 0 and 1 so that neither slice turns negative.
  // "0.75" gives slices of 0.75 and 0.25, 1.2 is cut to 1 and 0, and a missing or unreadable value
  // counts as 0.
  const share = Math.max(0, Math.min(Number(total.PercentValue) || 0, 1));
  // The first fact counts the rows received, and the same count is passed to `averageDistance`.
  return (
    <Card style={styles.month}>
      <Doughnut
        size={120}
        hole={0.88}
        gap={0}
        centre={String(total.PercentPlan ?? '0 %')}
        slices={[
          { label: 'Đạt', value: share, color: primary },
          { label: 'Còn lại', value: 1 - share, color: grayLight },
        ]}
      />
      <View style={styles.facts}>
        <Fact before="Đã đi" figure={days.length} after="ngày trong tháng" />
        <Fact before="Trung bình di chuyển" figure={averageDistance(total, days.length)} after="km/ngày" />
        <Fact before="Tổng" figure={total.TotalDistance} after="KM đã đi trong tháng" />
        <Fact before="Tổng" figure={total.TotalShopPlan} after="cửa hàng kế hoạch" />
        <Fact before="Tổng" figure={total.TotalShopActual} after="cửa hàng đã đến" />
      </View>
    </Card>
  );
}

/**
 * The spaces are written inside the template strings because JSX drops blanks at line breaks;
 * without them the figure would stick to the words around it. A missing figure leaves a gap
 * between the two texts.
 */
const Fact = ({ before, figure, after }: { before: string; figure: Cell; after: string }) => (
  <AppText style={styles.fact}>
    {`${before} `}
    <AppText style={styles.figure}>{figure}</AppText>
    {` ${after}`}
  </AppText>
);

const styles = StyleSheet.create({
  day: { padding: space.xs },
  month: { flexDirection: 'row', alignItems: 'center', margin: space.s },
  facts: { flex: 1, gap: 2 },
  fact: { fontSize: font.small },
  figure: { fontSize: font.title, fontWeight: '600' },
});
