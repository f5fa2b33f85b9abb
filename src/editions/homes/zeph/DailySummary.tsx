import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { dataOf } from '@/core/request/dataOf';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { useLoaded } from '@/core/view/useLoaded';
import { useOnSync } from '@/dashboards/home/summaries/useOnSync';
import type { Cell } from '@/dashboards/parts/FigureTable';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { ColorRand } from '@/Themes/colors';
import { font, radius, space } from '@/Themes/tokens';

interface DailyRow {
  title?: Cell;
  v1?: Cell;
  v2?: Cell;
}

/**
 * The day of the employee's team: what was planned and reached, and what was reported. Loaded again whenever
 * `isLoading` changes.
 */
export function DailySummary({ isLoading }: { isLoading: boolean }) {
  const { data, reload } = useLoaded(() => dataOf<Record<string, unknown>>(DashboardAPI.GetDailySummary));
  useOnSync(isLoading, reload);
  return (
    <>
      <AppText style={styles.title}>{`Kế hoạch & Chấm công ${dayjs().format('dddd DD MMMM')}`}</AppText>
      <Plan rows={listIn<DailyRow>(data?.table) ?? []} />
      <AppText style={styles.title}>Số liệu báo cáo</AppText>
      <Reports rows={listIn<DailyRow>(data?.table1) ?? []} />
    </>
  );
}

/** The figure that was reached, after the planned one if there is one. */
export const planText = ({ v1, v2 }: DailyRow) => `${v2 === null || v2 === undefined ? '' : `${v2} |`} ${v1 || 0}`;

function Plan({ rows }: { rows: readonly DailyRow[] }) {
  const { fill, ink } = filled(ColorRand(8));
  const inked = { color: ink };
  return (
    <View style={[styles.card, { backgroundColor: fill }]}>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
        <View key={index} style={styles.line}>
          <AppText style={[styles.name, inked]}>{row.title}</AppText>
          <AppText style={[styles.value, inked]}>{planText(row)}</AppText>
        </View>
      ))}
    </View>
  );
}

function Reports({ rows }: { rows: readonly DailyRow[] }) {
  const { warning } = useColors();
  const { fill, ink } = filled(warning);
  const inked = { color: ink };
  return (
    <View style={[styles.card, { backgroundColor: fill }]}>
      <View style={styles.line}>
        {['Số báo cáo', 'báo cáo', 'Số Nhân viên'].map((caption) => (
          <AppText key={caption} style={[styles.small, inked]}>
            {caption}
          </AppText>
        ))}
      </View>
      {rows.map(({ title, v1, v2 }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
        <Fragment key={index}>
          {index > 0 && <View style={[styles.link, { backgroundColor: ink }]} />}
          <View style={styles.line}>
            {/* The figures are large already. If they grew with the phone's text size, the name would have no room. */}
            <AppText maxFontSizeMultiplier={1} style={[styles.large, inked]}>
              {[v1, ' ----- ']}
            </AppText>
            <AppText style={[styles.pill, inked, { borderColor: ink }]}>{title}</AppText>
            <AppText maxFontSizeMultiplier={1} style={[styles.large, inked]}>
              {[' ----- ', v2]}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: '700' },
  card: { padding: space.m, borderRadius: radius.m, minHeight: 48 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.s, minHeight: 28 },
  name: { flex: 7 },
  value: { flex: 3, fontWeight: '700', textAlign: 'right' },
  small: { fontSize: font.small },
  large: { minWidth: 48, fontSize: 24, fontWeight: '700', textAlign: 'center' },
  pill: {
    flex: 1,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderBottomWidth: 3,
    borderRadius: radius.l,
    fontWeight: '700',
    textAlign: 'center',
  },
  link: { alignSelf: 'center', width: 2, height: 12 },
});
