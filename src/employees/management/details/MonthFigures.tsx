import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { filled } from '@/core/view/readable';
import type { EmployeeProfileDetail } from '@/storage/employee/Employee';
import { font, radius, space } from '@/Themes/tokens';
import { figuresOf, type MonthSales } from './month';
import { TimingView } from './TimingView';

/** An employee's sales in the first month of the list, and how much of the current month has passed. */
export function MonthFigures({ sales }: { sales: EmployeeProfileDetail }) {
  const colors = useColors();
  const [month = {}] = listIn<MonthSales>(sales.detail) ?? [];
  return (
    <Card>
      <TimingView />
      <AppText role="heading" style={styles.title}>{phrase`Doanh số tháng ${month.Month},${month.Year}`}</AppText>
      <View style={styles.figures}>
        {figuresOf(month).map(({ badge, value, label, color }) => {
          const { fill, ink } = filled(colors[color]);
          return (
            <View key={badge} style={styles.figure}>
              <View style={[styles.badge, { backgroundColor: fill }]}>
                <AppText style={[styles.letter, { color: ink }]}>{badge}</AppText>
              </View>
              <FittedText style={styles.value}>{String(value).replace(' ', '\u00a0')}</FittedText>
              <AppText style={[styles.label, { color: colors.greylight }]}>{label}</AppText>
            </View>
          );
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: '700', paddingTop: space.s },
  figures: { flexDirection: 'row', gap: space.xs },
  figure: { flex: 1, alignItems: 'center', gap: space.xs },
  badge: { width: 26, height: 26, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: font.small, fontWeight: '700' },
  value: { fontWeight: '700', textAlign: 'center' },
  label: { fontSize: font.tiny, textAlign: 'center' },
});
