import { dayjs } from '@/core/format/dates';
import { readable } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { dayText } from './days';
import type { Selection } from './selection';

export interface DayMark {
  /** Fill of the day; a mark without it is a dot under the number. */
  color?: string;
  textColor?: string;
  /** The day opens or closes a period; a day of neither kind lies inside one. */
  startingDay?: boolean;
  endingDay?: boolean;
  dotColor?: string;
}

/** Marks by day, "YYYY-MM-DD". */
export type Marks = Record<string, DayMark>;

const alone = { startingDay: true, endingDay: true };

export function dayMark(day: string, { yellowdark, black }: Palette, dot = false): Marks {
  return { [day]: { ...alone, color: yellowdark, textColor: black, dotColor: dot ? black : undefined } };
}

export function periodMarks({ startDate, endDate }: Selection, { info, secondary, white }: Palette): Marks {
  const edge = { color: info, textColor: white };
  const inside = { color: readable(secondary, white), textColor: white };
  if (!endDate || endDate === startDate) return { [startDate]: { ...alone, ...edge } };
  const marks: Marks = { [startDate]: { startingDay: true, ...edge } };
  for (let day = dayjs(startDate).add(1, 'day'); day.isBefore(endDate, 'day'); day = day.add(1, 'day')) {
    marks[dayText(day)] = inside;
  }
  marks[endDate] = { endingDay: true, ...edge };
  return marks;
}
