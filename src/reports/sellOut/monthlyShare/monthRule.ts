import type { MonthChoice } from '@/components/calendar/monthChoice';

/**
 * Returns why a month can't be reported today, or undefined if it can. Up to the day `limitDate` of a month, the
 * previous month is still open, too. Without a `limitDate`, every month is open.
 */
export function faultOfMonth(chosen: MonthChoice, limitDate: number, today: Date): string | undefined {
  if (!(limitDate > 0)) return undefined;
  const { year = 0, month = 0 } = chosen;
  const ago = (today.getFullYear() - year) * 12 + today.getMonth() + 1 - month;
  if (ago < 0) return 'Bạn không được báo cáo tháng lớn hơn tháng hiện tại!!';
  const isFar = year < today.getFullYear() && month !== 12;
  const isOpen = today.getDate() <= limitDate;
  if (isFar || (isOpen && ago > 1)) return 'Bạn không được báo cáo quá xa so với tháng hiện tại!!!!';
  if (!isOpen && ago > 0) return `Qua ngày ${limitDate} bạn không được báo cáo tháng khác !!`;
}
