import { useState } from 'react';
import { alertWarning } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import { previousMonth, todayText } from './days';
import { MonthCalendar } from './MonthCalendar';
import { dayMark, periodMarks } from './marks';
import { nothing, tapDay, tapRange } from './selection';

interface Props {
  /** Receives the first and last day of a range, or the tapped day when `isBetween` is false. */
  onChangeData: (startDate: string, endDate?: string) => void;
  isBetween?: boolean;
  /** A range has to end in the month in which it starts. */
  lockOutMonth?: boolean;
  /** With `isBetween` false, days after today can't be chosen. */
  disibleFuture?: boolean;
  /** Only days of the previous month can be chosen. `minDate` and `maxDate` are ignored. */
  inMonth?: boolean;
  minDate?: string;
  maxDate?: string;
  defaultDate?: string;
  theme?: { calendarBackground?: string };
}

export function CalendarSelected({ isBetween = true, defaultDate, theme, onChangeData, ...limits }: Props) {
  const colors = useColors();
  const [selection, setSelection] = useState(nothing);
  const [minDate, maxDate] = limits.inMonth ? previousMonth() : [limits.minDate, limits.maxDate];

  const tap = (day: string) => {
    const result = isBetween
      ? tapRange(selection, day, limits.lockOutMonth)
      : tapDay(selection, day, limits.disibleFuture ? todayText() : undefined);
    setSelection(result.selection);
    if (result.warning) alertWarning(result.warning);
    if (result.report) onChangeData(...result.report);
  };

  const marks = () => {
    if (!selection.startDate) return dayMark(defaultDate || todayText(), colors, true);
    return isBetween ? periodMarks(selection, colors) : dayMark(selection.startDate, colors);
  };
  return (
    <MonthCalendar
      marks={marks()}
      minDate={minDate}
      maxDate={maxDate}
      background={theme?.calendarBackground}
      onDay={tap}
    />
  );
}
