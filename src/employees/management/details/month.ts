import type { Dayjs } from 'dayjs';
import { isValid } from '@/core/format/numbers';
import type { Flag } from '@/core/format/read';

/** How much of its month has gone by the end of a day. */
export function monthGone(day: Dayjs) {
  const date = day.date();
  const percentOf = (days: number) => Math.min(100, (days * 100) / day.daysInMonth());
  return {
    text: `${percentOf(date).toFixed(2)} %`,
    /** The width of the bar, which is at least that of three days so that it can be seen. */
    percent: percentOf(Math.max(date, 3)),
    color: date > 20 ? 'danger' : date > 12 ? 'warning' : 'success',
  } as const;
}

/** The sales of an employee in a month. */
export interface MonthSales {
  Month?: Flag;
  Year?: Flag;
  Quantity?: number | null;
  /** In VND. */
  Amount?: number | null;
  Target?: number | null;
  TargetName?: string | null;
  Percent?: number | null;
}

const missing = '-';

/** The figures of a month, each with a letter as its badge. */
export const figuresOf = ({ Quantity, Amount, Target, TargetName, Percent }: MonthSales) =>
  [
    { badge: 'Q', color: 'info', value: Quantity || missing, label: 'Số lượng' },
    {
      badge: 'A',
      color: 'danger',
      value: isValid(Amount) ? `${Number(Amount) / 1_000_000} M` : missing,
      label: 'Thành tiền',
    },
    { badge: 'T', color: 'info', value: Target || missing, label: TargetName },
    { badge: '%', color: 'warning', value: isValid(Percent) ? `${Percent} %` : missing, label: 'Đã Đạt' },
  ] as const;
