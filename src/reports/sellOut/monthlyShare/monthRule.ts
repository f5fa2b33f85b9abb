import type { MonthChoice } from '@/components/calendar/monthChoice';

/**
 * Why a month cannot be reported today. Up to a day of the month (`limitDate`) the month before is still open, and from
 * then on only the current one; without the setting every month is.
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
