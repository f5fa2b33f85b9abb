import { useState } from 'react';
import { ScrollView } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { MonthPGView } from './MonthPGView';
import { type DayEntry, type SheetRow, withDayOf } from './monthRows';

interface Payload {
  row: SheetRow;
  /** Opens a day. `hear` gets the day after its confirmation. */
  open: (day: DayEntry, hear: (confirmed: DayEntry) => void) => unknown;
}

function MonthOfOne({ payload: { row: first, open } }: SheetProps<Payload>) {
  const [row, setRow] = useState(first);
  const hear = (confirmed: DayEntry) => setRow((known) => withDayOf([known], confirmed)[0] ?? known);
  return (
    <ScrollView bounces={false}>
      <MonthPGView row={row} onDay={(day) => open(day, hear)} />
    </ScrollView>
  );
}

const show = registerSheet('timesheetOfOne', MonthOfOne);

/** Shows the whole month of an employee in a sheet. */
export const showMonth = (row: SheetRow, open: Payload['open']) => show({ row, open });
