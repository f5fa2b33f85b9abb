import { View } from 'react-native';
import { todayText } from '@/components/calendar/days';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { dayMark } from '@/components/calendar/marks';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { dayjs } from '@/core/format/dates';
import { type Flag, isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

interface Payload {
  title: string;
  /** "YYYY-MM-DD"; today when there is none. */
  day: unknown;
  /** 1: only days of this month. */
  ofMonth?: Flag;
}

/** Lets the user pick the day of a sale, which can't be after today. */
function SaleDaySheet({ payload: { title, day, ofMonth }, close }: SheetProps<Payload, string>) {
  const colors = useColors();
  const today = todayText();
  const shown = String(day || today);
  return (
    <View style={{ paddingHorizontal: space.l, paddingBottom: space.l }}>
      <SheetTitle>{title}</SheetTitle>
      <MonthCalendar
        marks={dayMark(shown, colors)}
        opensOn={shown}
        minDate={isOn(ofMonth) ? dayjs().startOf('month').format('YYYY-MM-DD') : undefined}
        maxDate={today}
        title={(month) => month.format('M - YYYY')}
        onDay={close}
      />
    </View>
  );
}

export const chooseSaleDay = registerSheet('saleDay', SaleDaySheet);
