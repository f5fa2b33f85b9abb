/*
 * Shows the calendar components with sample data and reports what they hand back. Only WeekStrip
 * is driven by page state: its chosen day goes down as a prop and comes back through setDay. The
 * other components pass their result to tell, which turns it into a toast and stores nothing. The
 * marked day and the month of shifts are built once, when the module loads, and are shared by
 * every render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CalendarSelected } from '@/components/calendar/CalendarSelected';
import { dayText, todayText } from '@/components/calendar/days';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { monthOf } from '@/components/calendar/monthChoice';
import { RenderCalendar } from '@/components/calendar/RenderCalendar';
import { WeekStrip } from '@/components/calendar/WeekStrip';
import { YearMonthSelected } from '@/components/calendar/YearMonthSelected';
import { Badge } from '@/components/view/Badge';
import { dayjs } from '@/core/format/dates';
import { ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

/**
 * The rest parameter lets callbacks with one value or several share this function. An undefined
 * value joins as empty text, so ('a', undefined) gives "a – " with the dash kept.
 */
const tell = (...days: (string | undefined)[]) => ToastSuccess(days.join(' – '));
/**
 * Worked out at module load, so it does not move on while the app stays open.
 */
const tomorrow = dayText(dayjs().add(1, 'day'));
const shifts = ['S1', 'S2', '', 'HC'];
/**
 * The four shifts repeat by index % 4: day 1 gets S1, day 2 S2, day 3 an empty text, day 4 HC, and
 * day 5 S1 again. The 28 days make seven full rounds. An empty shift means a day without a badge,
 * which renderDay tests with !!shift.
 */
const month = Array.from({ length: 28 }, (_, index) => ({ day: index + 1, shift: shifts[index % 4] ?? '' }));

export function CalendarPage() {
  const colors = useColors();
  const [day, setDay] = useState(todayText());
  // The key is a day text made by dayText, so a mark is found by text and not by a date object.
  const marks = { [tomorrow]: { dotColor: colors.warning } };
  return (
    <Examples>
      <Example title="WeekStrip">
        <WeekStrip day={day} onDay={setDay} marks={marks} />
      </Example>
      <Example title="CalendarSelected: từ ngày – đến ngày">
        <CalendarSelected onChangeData={tell} lockOutMonth />
      </Example>
      <Example title="CalendarSelected: một ngày, không sau hôm nay">
        <CalendarSelected onChangeData={tell} isBetween={false} disibleFuture />
      </Example>
      <Example title="YearMonthSelected">
        <YearMonthSelected
          option={monthOf(new Date())}
          onYearMonth={({ yearname, monthname }) => tell(yearname, monthname)}
        />
      </Example>
      <Example title="RenderCalendar">
        <RenderCalendar appcolor={colors} currentDate={new Date()} handleDisplay={tell} />
      </Example>
      <Example title="MonthGrid">
        <MonthGrid
          days={month}
          onDay={({ day: number }) => tell(String(number))}
          renderDay={({ day: number, shift }) => (
            <>
              <AppText style={{ fontSize: font.small }}>{number}</AppText>
              <View>{!!shift && <Badge text={shift} />}</View>
            </>
          )}
        />
      </Example>
    </Examples>
  );
}
