/*
 * Draws one employee's row for a supervisor: code and name, a link to the whole month, and the
 * days of one week. The days are parsed from the row's JSON text at each render and filtered by
 * the week that the page passes in, so this component holds no state. A tap hands the day itself
 * to `onDay`, and `WeekDay` decides what its cell says.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { DayCell, groundOf } from './DayCell';
import { type DayEntry, daysOf, type SheetRow, type Week } from './monthRows';

interface Props {
  row: SheetRow;
  /**
   * Compared with `===` to the `week` of each day, so both must have the same type: 2 does not
   * match "2". It is undefined when the month has no weeks to choose from.
   */
  week: Week['value'] | undefined;
  onDay: (day: DayEntry) => void;
  /** Shows the whole month. */
  onAll: () => void;
}

/** A supervisor sees one week of each employee. */
export function PersonWeek({ row, week, onDay, onAll }: Props) {
  const colors = useColors();
  return (
    <View style={[styles.person, { borderColor: colors.grayLight }]}>
      <View style={styles.head}>
        <AppText style={styles.name}>{phrase`${row.employeeCode} ${row.employeeName}`}</AppText>
        <Press onPress={onAll} style={styles.all}>
          <AppText style={{ color: colors.accent, fontSize: font.small }}>Xem tất cả</AppText>
        </Press>
      </View>
      <View style={styles.days}>
        {daysOf(row)
          .filter((day) => day.week === week)
          .map((day) => (
            <Press
              key={day.workDate}
              onPress={() => onDay(day)}
              style={[styles.day, { backgroundColor: groundOf(day, colors) }]}
            >
              <WeekDay day={day} />
            </Press>
          ))}
      </View>
    </View>
  );
}

/**
 * With a shift, the cell shows it as a badge above the total time and the overtime. Without one,
 * the lines give the month instead: 2024-05-08 becomes "Thg" and "5".
 */
function WeekDay({ day }: { day: DayEntry }) {
  const date = dayjs(day.workDate);
  const heading = date.format('dd/DD');
  if (!day.shift) return <DayCell day={day} heading={heading} lines={['Thg', date.format('M')]} />;
  // Overtime arrives as a number, a text or null. `Number` treats them alike: "1.5" is shown,
  // while 0, "0" and null leave the line empty.
  const lines = [day.totalTime, Number(day.ot) > 0 ? day.ot : null];
  return <DayCell day={day} heading={heading} badge={day.shift} lines={lines} />;
}

/**
 * A day takes a seventh of the width, about 14.29%, so seven days fill the row and a shorter week
 * leaves room at its end.
 */
const styles = StyleSheet.create({
  person: { borderBottomWidth: 1, paddingBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.l },
  name: { flex: 1, fontWeight: '600' },
  all: { minHeight: touch, justifyContent: 'center' },
  days: { flexDirection: 'row' },
  day: { width: `${100 / 7}%`, minHeight: 84, alignItems: 'center', gap: 2, paddingVertical: space.xs },
});
