import { type ReactNode, useState } from 'react';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { YearMonthSelected } from '@/components/calendar/YearMonthSelected';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { SheetBody } from './SheetBody';

interface Payload {
  option: MonthChoice;
  onPick?: (choice: MonthChoice) => void;
  /** Shown below the months. */
  more?: ReactNode;
}

function MonthSheet({ payload, close }: SheetProps<Payload, MonthChoice>) {
  const [choice, setChoice] = useState(payload.option);
  const pick = (picked: MonthChoice) => {
    // When a second tap removes the year or the month, the earlier one is kept.
    const next = { ...choice, ...picked };
    setChoice(next);
    payload.onPick?.(next);
  };
  return (
    <SheetBody title="Chọn tháng" onApply={() => close(choice)}>
      <YearMonthSelected option={payload.option} onYearMonth={pick} />
      {payload.more}
    </SheetBody>
  );
}

const show = registerSheet('month', MonthSheet);

/**
 * Asks for a month. Returns it once the user applies it, and undefined when the sheet is closed otherwise. `onPick` is
 * called at every tap, for example to update a title.
 */
export const chooseMonth = (option: MonthChoice, onPick?: Payload['onPick'], more?: ReactNode) =>
  show({ option, onPick, more });
