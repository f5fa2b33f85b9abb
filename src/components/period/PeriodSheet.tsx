import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { periodMarks } from '@/components/calendar/marks';
import { tapRange } from '@/components/calendar/selection';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { dayjs } from '@/core/format/dates';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { SheetBody } from './SheetBody';

/** Days "YYYY-MM-DD". */
export interface Period {
  fromDate: string;
  toDate: string;
}

interface Limits {
  minDate?: string;
  maxDate?: string;
  /** The period has to end in the month in which it starts. */
  lockOutMonth?: boolean;
  /** A single day can be applied, too. */
  mayBeDay?: boolean;
}

interface Payload extends Limits {
  period?: Period;
}

const shown = (day: string) => (day ? dayjs(day).format('DD/MM/YYYY') : 'ngày');

function PeriodSheet({ payload, close }: SheetProps<Payload, Period>) {
  const colors = useColors();
  const { period, lockOutMonth, mayBeDay, minDate, maxDate } = payload;
  const [selection, setSelection] = useState({ startDate: period?.fromDate ?? '', endDate: period?.toDate ?? '' });
  const { startDate: fromDate, endDate: toDate } = selection;
  const tap = (day: string) => {
    const result = tapRange(selection, day, lockOutMonth);
    setSelection(result.selection);
    if (result.warning) alertWarning(result.warning);
  };
  return (
    <SheetBody
      title="Chọn thời gian"
      canApply={!!(mayBeDay ? fromDate : toDate)}
      onApply={() => close({ fromDate, toDate: toDate || fromDate })}
    >
      <AppText style={styles.period} aria-live="polite">
        {`Từ ${shown(fromDate)} - Đến ${shown(toDate)}`}
      </AppText>
      <View style={styles.calendar}>
        <MonthCalendar
          marks={fromDate ? periodMarks(selection, colors) : {}}
          opensOn={fromDate || undefined}
          minDate={minDate}
          maxDate={maxDate}
          onDay={tap}
        />
      </View>
    </SheetBody>
  );
}

const show = registerSheet('period', PeriodSheet);

/** Asks for a period. Returns it once the user applies it, and undefined when the sheet is closed otherwise. */
export const choosePeriod = (period?: Period, limits?: Limits) => show({ period, ...limits });

const styles = StyleSheet.create({
  period: { fontSize: font.small, textAlign: 'center' },
  calendar: { paddingHorizontal: space.l },
});
