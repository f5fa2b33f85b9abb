import { StyleSheet, View } from 'react-native';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { DayCell, groundOf } from './DayCell';
import { countersOf, type DayEntry, daysOf, type SheetRow } from './monthRows';

interface Props {
  row: SheetRow;
  onDay: (day: DayEntry) => void;
}

/** An employee's month: what it adds up to, and its days. */
export function MonthPGView({ row, onDay }: Props) {
  const colors = useColors();
  const days = daysOf(row);
  const gap = days[0] ? (dayjs(days[0].workDate).day() + 6) % 7 : 0;
  return (
    <View style={styles.month}>
      {!!row.employeeCode && (
        <AppText role="heading" style={styles.name}>{phrase`${row.employeeCode}-${row.employeeName}`}</AppText>
      )}
      <View style={styles.counters}>
        {countersOf(row).map(({ name, value }) => (
          <AppText key={name} style={styles.counter}>
            {`${name}: `}
            <AppText style={styles.value}>{value}</AppText>
          </AppText>
        ))}
      </View>
      <MonthGrid
        days={[...Array<undefined>(gap), ...days]}
        colorOf={(day) => groundOf(day, colors)}
        onDay={onDay}
        renderDay={(day) => (
          <DayCell
            day={day}
            heading={dayjs(day.workDate).format('DD/MM')}
            badge={day.shift}
            lines={[day.totalTime, day.ot]}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingBottom: space.xl },
  name: { fontSize: font.title, fontWeight: '700', textAlign: 'center', paddingTop: space.m },
  counters: { flexDirection: 'row', flexWrap: 'wrap', padding: space.l, rowGap: space.s },
  counter: { width: '50%', fontSize: font.small },
  value: { fontWeight: '700' },
});
