import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import { type Flag, listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled, readable } from '@/core/view/readable';
import type { EmployeeProfileDetail } from '@/storage/employee/Employee';
import { font, radius, space } from '@/Themes/tokens';

interface Shift {
  Day?: Flag;
  Month?: Flag;
  ShopName?: string | null;
  ShiftType?: string | null;
}

/** An employee's next shifts. The last one is highlighted. */
export function PlanUI({ groupNameVN, detail }: EmployeeProfileDetail) {
  const { primary, danger, bluenavylight, grayLight, light } = useColors();
  const shifts = listIn<Shift>(detail) ?? [];
  return (
    <Card style={{ gap: 0 }}>
      <AppText role="heading" style={styles.title}>
        {groupNameVN}
      </AppText>
      {shifts.map(({ Day, Month, ShopName, ShiftType }, index) => {
        const isLast = index === shifts.length - 1;
        const { fill, ink } = filled(isLast ? danger : bluenavylight);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a day may have two shifts
          <View key={index} style={styles.shift}>
            <View style={styles.days}>
              <View style={[styles.day, { backgroundColor: fill }]}>
                <AppText style={[styles.date, { color: ink }]}>{Day}</AppText>
                <AppText style={{ fontSize: font.tiny, color: ink }}>{Month}</AppText>
              </View>
              {!isLast && <View style={[styles.connector, { backgroundColor: grayLight }]} />}
            </View>
            <View style={styles.texts}>
              <AppText numberOfLines={2}>{phrase`CH: ${ShopName}`}</AppText>
              <AppText style={{ fontWeight: '700', color: readable(primary, light) }}>
                {phrase`Ca làm việc: ${ShiftType}`}
              </AppText>
            </View>
          </View>
        );
      })}
    </Card>
  );
}

const disc = 50;
const styles = StyleSheet.create({
  title: { fontWeight: '700', paddingBottom: space.m },
  shift: { flexDirection: 'row', gap: space.m },
  days: { alignItems: 'center' },
  day: { width: disc, height: disc, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  date: { fontSize: font.title, fontWeight: '700' },
  connector: { width: 4, flex: 1, minHeight: space.l },
  texts: { flex: 1, gap: 2, minHeight: disc, justifyContent: 'center', paddingBottom: space.l },
});
