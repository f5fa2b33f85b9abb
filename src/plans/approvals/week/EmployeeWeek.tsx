import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { Card } from '@/components/view/Card';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import type { ManagerPlanDay, ManagerPlanEmployee } from './rows';

/** The days of an employee, each with its mark. */
export function EmployeeWeek({ employee }: { employee: ManagerPlanEmployee }) {
  const { accent } = useColors();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Icon name="user" size={16} color={accent} />
        <AppText style={styles.name}>{employee.EmployeeName}</AppText>
      </View>
      <View style={styles.days}>
        {(listIn<ManagerPlanDay>(employee.DataWeek) ?? []).map((day, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a day is identified by its index
          <View key={index} style={styles.day}>
            <AppText maxFontSizeMultiplier={1} style={styles.date}>
              {day.DayView}
            </AppText>
            <Mark day={day} />
          </View>
        ))}
      </View>
    </Card>
  );
}

const ticks: Record<number, (colors: Palette) => string> = { 2: ({ green }) => green, 3: ({ danger }) => danger };

function Mark({ day: { IsWorking, TypeOff } }: { day: ManagerPlanDay }) {
  const colors = useColors();
  const mark = Number(IsWorking ?? -1);
  if (mark === 0) return <Icon name="times" size={16} />;
  if (mark === 1) return <Badge text={TypeOff ?? ''} color={colors.info} />;
  const color = (ticks[mark] ?? (({ dark }: Palette) => dark))(colors);
  return mark > 1 && <Icon name="check-square" size={18} color={readable(color, colors.light)} />;
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, marginTop: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  name: { flex: 1, fontWeight: '700' },
  // More than seven days continue on the next line.
  days: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.m, marginHorizontal: -space.s },
  // Exact sevenths add up to more than the line on some phones.
  day: { width: '14.28%', alignItems: 'center', gap: space.xs },
  date: { fontSize: font.small, fontWeight: '700' },
});
