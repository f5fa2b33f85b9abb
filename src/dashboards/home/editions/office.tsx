import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLOR } from '@/components/calendar/office';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';
import { ProgressPercent } from '../../parts/ProgressPercent';
import { anyReply, useFigures } from '../cards/useFigures';
import { useOfferedCodes } from '../summaries/StackedSummary';
import type { SummaryProps } from '../summaries/summary';
import { useOnSync } from '../summaries/useOnSync';

interface OfficeStatusRow {
  countEmployee?: Cell;
  nameVN?: Cell;
}

interface OfficeWorkingRow {
  titlePage?: Cell;
  actualValue?: Cell;
  percentValue?: Cell;
}

type CardProps = Pick<SummaryProps, 'isSyncing'>;

const codes = [TYPE_DASHBOARD.Status, TYPE_DASHBOARD.Working];

/** The office's employees and their attendance. */
export function SummaryOffice({ isSyncing }: SummaryProps) {
  const { data: offered = [], reload } = useOfferedCodes(codes);
  useOnSync(isSyncing, reload);
  return (
    <>
      {offered.includes(TYPE_DASHBOARD.Status) && <DashboardStatus isSyncing={isSyncing} />}
      {offered.includes(TYPE_DASHBOARD.Working) && <DashboardWorking isSyncing={isSyncing} />}
    </>
  );
}

function Titled({ title, children }: { title: string; children: ReactNode }) {
  const { accent } = useColors();
  return (
    <Card style={styles.card}>
      <AppText role="heading" style={[styles.title, { color: accent }]}>
        {title}
      </AppText>
      {children}
    </Card>
  );
}

/** How many employees there are of each kind. */
export function DashboardStatus({ isSyncing }: CardProps) {
  const { grayLight } = useColors();
  const { data: rows = [], reload } = useFigures(TYPE_DASHBOARD.Status, anyReply<OfficeStatusRow>);
  useOnSync(isSyncing, reload);
  return (
    <Titled title="Thống kê nhân viên">
      <View style={styles.row}>
        {rows.map(({ countEmployee, nameVN }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
          <View key={index} style={[styles.count, index > 0 && styles.next, { borderColor: grayLight }]}>
            <AppText style={styles.large}>{countEmployee}</AppText>
            <AppText style={styles.small}>{nameVN}</AppText>
          </View>
        ))}
      </View>
    </Titled>
  );
}

/** The attendance of the office's employees, with percentages. */
export function DashboardWorking({ isSyncing }: CardProps) {
  const { light } = useColors();
  const { data: rows = [], reload } = useFigures(TYPE_DASHBOARD.Working, anyReply<OfficeWorkingRow>);
  useOnSync(isSyncing, reload);
  return (
    <Titled title="Thống kê chấm công">
      {rows.map(({ titlePage, actualValue, percentValue }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
        <View key={index} style={styles.working}>
          <View style={styles.row}>
            <AppText style={styles.name}>{titlePage}</AppText>
            <AppText style={[styles.figure, { color: readable(COLOR.ColorRand(index), light) }]}>
              {`${actualValue ?? 0} / ${percentValue ?? 0}%`}
            </AppText>
          </View>
          <ProgressPercent progress={percentValue} color={COLOR.ColorRand(index)} height={8} />
        </View>
      ))}
    </Titled>
  );
}

const styles = StyleSheet.create({
  card: { margin: space.s, padding: space.m },
  title: { fontWeight: '700', fontStyle: 'italic' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  count: { flex: 1, alignItems: 'center' },
  next: { borderLeftWidth: 1 },
  large: { fontSize: 32, fontWeight: '800' },
  small: { fontSize: 12, textAlign: 'center' },
  working: { gap: space.xs },
  name: { flex: 1, fontSize: 14, fontWeight: '700', fontStyle: 'italic' },
  figure: { fontSize: font.small, fontWeight: '700' },
});
