import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { MonthPlan } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { summaryOf } from './month';

/** The totals of a month, or dashes while there is no month. */
export function Summary({ plan }: { plan: MonthPlan | undefined }) {
  const { light, success, info, danger, dark } = useColors();
  const sum = plan && summaryOf(plan);
  const figures = [
    { name: 'Ngày đi làm', value: sum?.on, color: success },
    { name: 'Tổng Call ĐK', value: sum?.calls, color: info },
    { name: 'Chưa ĐK', value: sum?.free, color: dark },
    { name: 'Ngày nghỉ', value: sum?.off, color: danger },
    { name: 'Phép tồn', value: sum?.leaveLeft, color: info },
  ];
  return (
    <View style={[styles.figures, { backgroundColor: light }]}>
      {figures.map(({ name, value, color }) => (
        <View key={name} style={styles.figure}>
          <AppText style={[styles.value, { color: readable(color, light) }]}>{value ?? '–'}</AppText>
          <AppText style={styles.name}>{name}</AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', paddingVertical: space.s, paddingHorizontal: space.xs },
  figure: { flex: 1, alignItems: 'center' },
  value: { fontSize: font.large, fontWeight: '700' },
  name: { fontSize: font.tiny, textAlign: 'center' },
});
