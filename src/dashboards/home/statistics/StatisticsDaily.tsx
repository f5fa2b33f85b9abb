/*
 * Loads the daily summary and draws two lists from the one reply: `table` under the heading for
 * employees and `table1` under the heading for displays and stock. What `useLoaded` returns
 * besides the data goes to the refresh button, which serves both lists. The headings do not depend
 * on the reply, so they are there before it arrives.
 */
import { StyleSheet, View } from 'react-native';
import { listIn } from '@/core/format/read';
import { dataOf } from '@/core/request/dataOf';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { radius, space, touch } from '@/Themes/tokens';
import { CardHead } from '../../parts/CardHead';
import type { Cell } from '../../parts/FigureTable';
import { RefreshButton } from '../cards/RefreshButton';
import { useInk } from '../cards/useInk';

interface StatisticRow {
  title?: Cell;
  v1?: Cell;
  v2?: Cell;
}

/** The figures of the day: first those of the employees, then displays and stock in the stores. */
export function StatisticsDaily() {
  // The tables stay `unknown` at this point, because `Rows` leaves the reading of each one to
  // `listIn`.
  const { data, ...figures } = useLoaded(() => dataOf<Record<string, unknown>>(DashboardAPI.GetDailySummary));
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <CardHead icon="users" title="Thống kê nhân viên" />
      </View>
      <Rows of={data?.table} />
      <View style={styles.head}>
        <CardHead title="Thống kê Display & Stock" />
      </View>
      <Rows of={data?.table1} />
      <RefreshButton of={figures} style={styles.refresh} />
    </View>
  );
}

function Rows({ of }: { of: unknown }) {
  const { surface, success } = useColors();
  const ink = useInk();
  // Draws nothing if `listIn` gives no list. A missing or empty `v1` is shown as 0, but `v2` is
  // left out only when it is null or undefined: a `v2` of 0 still gets its coloured box, which a
  // plain truth check would drop.
  return listIn<StatisticRow>(of)?.map(({ title, v1, v2 }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
    <View key={index} style={[styles.row, { borderColor: surface }]}>
      <AppText style={styles.name}>{title}</AppText>
      <AppText style={[styles.value, ink('primary')]}>{v1 || 0}</AppText>
      {v2 !== null && v2 !== undefined && (
        <AppText style={[styles.value, styles.second, { backgroundColor: `${success}22` }]}>{v2}</AppText>
      )}
    </View>
  ));
}

/**
 * `refresh` is positioned absolutely, so the button lies over the top right corner and takes no
 * room from the headings or the rows.
 */
const styles = StyleSheet.create({
  card: { padding: space.m },
  head: { minHeight: touch, justifyContent: 'center' },
  refresh: { position: 'absolute', top: space.m, right: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.s, borderBottomWidth: 1 },
  name: { flex: 1 },
  value: { fontWeight: '700' },
  second: { paddingHorizontal: space.s, borderRadius: radius.s, overflow: 'hidden' },
});
