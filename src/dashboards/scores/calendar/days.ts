import { dayjs } from '@/core/format/dates';
import type { Cell } from '../../parts/FigureTable';

/** The results of a day or an employee, as texts of the server. */
export interface Summary {
  countStoreTitle?: string | null;
  countReportTitle?: string | null;
  countSellTitle?: string | null;
  totalAmountTitle?: string | null;
  averageTitle?: string | null;
  storeSellNewTitle?: string | null;
}

export interface KPISummaryDay extends Summary {
  date: string;
  /** YYYYMMDD. */
  dayInt: number;
  /** 1: the day can be opened. */
  enableDay: number | string | null;
  titleDate?: string | null;
  note?: string | null;
  countStoreDay?: Cell;
  targetStoreDay?: Cell;
  countSellDay?: Cell;
  totalAmountByDay?: Cell;
  averageByDay?: Cell;
  /** JSON: a list of `KPISummaryEmployee`. */
  listEmployees?: string | null;
}

export interface KPISummaryEmployee extends Summary {
  EmployeeId: number;
  EmployeeName: string | null;
  EmployeeCode: string | null;
  TitleDate?: string | null;
}

/** Day and month; "" for a missing or invalid date. */
export const shortDay = (date: string | null | undefined) => dayjs(date ?? null).format('D/M');

/** The columns of the comparison. */
export const columns = [
  { title: 'Ngày', share: 20 },
  { title: 'Shop', share: 15 },
  { title: 'Đơn', share: 15 },
  { title: 'Doanh thu', share: 25 },
  { title: 'Bình quân', share: 25 },
];

export const cellsOf = (day: KPISummaryDay) => {
  const target = Number(day.targetStoreDay) > 0 ? `/${day.targetStoreDay}` : '';
  const figures = [day.countSellDay, day.totalAmountByDay, day.averageByDay];
  return [shortDay(day.date), `${day.countStoreDay || 0}${target}`, ...figures.map((figure) => figure || 0)];
};
