import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';
import { Arrow } from './Arrow';
import { todayText, weeksOf } from './days';
import type { DayMark, Marks } from './marks';
import { calendarTexts } from './texts';

interface Props {
  marks?: Marks;
  /** First and last day that can be chosen. */
  minDate?: string;
  maxDate?: string;
  /** A day of the month that is shown first. Default: the current month. */
  opensOn?: string;
  /** Returns the heading of a month. */
  title?: (month: Dayjs) => string;
  background?: string;
  onDay: (day: string) => void;
}

const monthTitle = (month: Dayjs) => `${calendarTexts.monthNames[month.month()]} - ${month.year()}`;
const mondayFirst = [...calendarTexts.dayNamesShort.slice(1), calendarTexts.dayNamesShort[0]];

/** A calendar of one month. Weeks start on Monday, and days of other months are left out. */
export function MonthCalendar({ marks = {}, minDate, maxDate, opensOn, title = monthTitle, background, onDay }: Props) {
  const colors = useColors();
  const [month, setMonth] = useState(() => {
    const day = dayjs(opensOn);
    return (day.isValid() ? day : dayjs()).startOf('month');
  });
  return (
    <View style={[styles.calendar, { backgroundColor: background ?? colors.surface }]}>
      <View style={styles.head}>
        <Arrow to="left" label="Tháng trước" onPress={() => setMonth(month.subtract(1, 'month'))} />
        <AppText style={styles.title} aria-live="polite">
          {title(month)}
        </AppText>
        <Arrow to="right" label="Tháng sau" onPress={() => setMonth(month.add(1, 'month'))} />
      </View>
      <View style={styles.week}>
        {mondayFirst.map((name) => (
          <AppText key={name} style={styles.weekday}>
            {name}
          </AppText>
        ))}
      </View>
      <View style={styles.weeks}>
        {weeksOf(month).map((week) => (
          <View key={week.join()} style={styles.week}>
            {week.map((day, index) =>
              day ? (
                <Day
                  key={day}
                  day={day}
                  mark={marks[day]}
                  disabled={(!!minDate && day < minDate) || (!!maxDate && day > maxDate)}
                  onPress={() => onDay(day)}
                />
              ) : (
                // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell has nothing but its index
                <View key={index} style={styles.day} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

interface DayProps {
  day: string;
  mark?: DayMark;
  disabled: boolean;
  onPress: () => void;
}

function Day({ day, mark, disabled, onPress }: DayProps) {
  const colors = useColors();
  const isToday = day === todayText();
  const color = mark?.textColor ?? colors.dark;
  return (
    <Press
      aria-label={dayLabel(day, isToday)}
      aria-selected={!!mark?.color}
      disabled={disabled}
      onPress={onPress}
      style={[styles.day, disabled && styles.dimmed]}
    >
      <View
        style={[
          styles.fill,
          mark?.color && { backgroundColor: mark.color },
          mark?.startingDay && styles.start,
          mark?.endingDay && styles.end,
          (mark?.startingDay && mark.endingDay) || !mark?.color ? styles.alone : undefined,
          isToday && !mark?.color && { borderWidth: 1, borderColor: colors.accent },
        ]}
      >
        <AppText style={[styles.number, { color }, (isToday || mark?.color) && styles.strong]}>
          {Number(day.slice(8))}
        </AppText>
        {mark?.dotColor && <View style={[styles.dot, { backgroundColor: mark.dotColor }]} />}
      </View>
    </Press>
  );
}

function dayLabel(text: string, isToday: boolean) {
  const day = dayjs(text);
  const { dayNames, monthNames } = calendarTexts;
  const name = isToday ? calendarTexts.today : dayNames[day.day()];
  return `${name}, ${day.date()} ${monthNames[day.month()]} ${day.year()}`;
}

const pill = 36;
const styles = StyleSheet.create({
  calendar: { borderRadius: radius.s, padding: space.s },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: font.body, fontWeight: '700' },
  // Six weeks high, so that a sheet does not jump from month to month.
  weeks: { minHeight: 6 * touch },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, textAlign: 'center', fontSize: font.small, paddingVertical: space.xs },
  day: { flex: 1, height: touch, justifyContent: 'center' },
  dimmed: { opacity: 0.35 },
  fill: { height: pill, alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: pill / 2, borderBottomLeftRadius: pill / 2, marginLeft: space.xs },
  end: { borderTopRightRadius: pill / 2, borderBottomRightRadius: pill / 2, marginRight: space.xs },
  alone: { width: pill, borderRadius: pill / 2, alignSelf: 'center', marginHorizontal: 0 },
  number: { fontSize: font.small },
  strong: { fontWeight: '700' },
  dot: { position: 'absolute', bottom: 4, width: 4, height: 4, borderRadius: 2 },
});
