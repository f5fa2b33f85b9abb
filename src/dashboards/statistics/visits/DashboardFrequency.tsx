import { StyleSheet, View } from 'react-native';
import { useBrowser } from '@/components/browser/useBrowser';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { addressWithIdentity } from '@/core/request/identity';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled, readable } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';
import { filledBy, ProgressPercent } from '../../parts/ProgressPercent';
import { TitledCard } from '../../parts/TitledCard';
import type { StatisticProps } from '../types';
import { type Frequency, resultPage, type Visit, visitsOf } from './visits';

/** How often the store was visited, and by whom. A press opens the page with the results, if there is one. */
export function DashboardFrequency({ info }: StatisticProps) {
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const { secondary } = useColors();
  const { show, browser } = useBrowser();
  const [record = {}] = listIn<Frequency>(info.chartData) ?? [];
  const { Actual, Target, percentValue, linkResult, employeeId } = record;
  const percent = filledBy(percentValue);

  const open = async (page: string) =>
    show({ urlPage: await addressWithIdentity(page, resultPage(employeeId, shopId)), pageName: info.chartName });
  return (
    <>
      <TitledCard title={info.chartName} onPress={linkResult ? () => void open(linkResult) : undefined}>
        <AppText style={styles.summary}>{`Tần suất ghé thăm: ${Actual ?? 0}/${Target ?? 0} (${percent}%)`}</AppText>
        <ProgressPercent progress={percent} color={secondary} height={6} />
        {visitsOf(record).map(({ visit, isFirst }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an employee may visit the store twice a day
          <VisitLine key={index} visit={visit} isFirst={isFirst} />
        ))}
      </TitledCard>
      {browser}
    </>
  );
}

function VisitLine({ visit, isFirst }: { visit: Visit; isFirst: boolean }) {
  const { primary, red, light } = useColors();
  const { fill, ink } = filled(primary);
  return (
    <>
      {isFirst && (
        <AppText style={[styles.employee, { color: readable(red, light) }]}>
          {phrase`${visit.EmployeeCode} - ${visit.EmployeeName}`}
        </AppText>
      )}
      <View style={styles.visit}>
        <AppText style={[styles.day, { backgroundColor: fill, color: ink }]}>{visit.DayWorking}</AppText>
        <AppText style={styles.time}>{visit.timeWorking}</AppText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  summary: { fontWeight: '700', textAlign: 'center' },
  employee: { fontWeight: '700', fontStyle: 'italic', textAlign: 'center', marginTop: space.s },
  visit: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  day: {
    fontSize: font.small,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.s,
    overflow: 'hidden',
  },
  time: { flex: 1, fontSize: font.small },
});
