import type { MonthChoice } from '@/components/calendar/monthChoice';
import { type Flag, isOn, listIn } from '@/core/format/read';

type Figure = number | string | null;

/** A day of an employee. */
export interface DayEntry {
  employeeId: number;
  /** "YYYY-MM-DD". */
  workDate: string;
  week: number | string;
  /** The code of the shift; "" on a free day. */
  shift: string;
  color: string | null;
  totalTime: string | null;
  ot: Figure;
}

/** An employee's month. The server calculates the counters. */
export interface SheetRow {
  employeeId: number;
  employeeCode: string | null;
  employeeName: string | null;
  /** JSON text of the days. */
  detail: string;
  /** JSON text of the month's weeks. */
  listWeek: string;
  /** JSON text of counters that replace the default ones. */
  summaryDetail?: string | null;
  comWork?: Figure;
  pcWork?: Figure;
  al?: Figure;
  pcPaid?: Figure;
  ar?: Figure;
  gov?: Figure;
  pcLate?: Figure;
  weekOT?: Figure;
}

export interface Week {
  name: string;
  value: number | string;
  selected?: Flag;
}

export const daysOf = (row: SheetRow | undefined) => listIn<DayEntry>(row?.detail) ?? [];
export const weeksOf = (rows: SheetRow[]) => listIn<Week>(rows[0]?.listWeek) ?? [];

/** The week shown first: the server's choice, otherwise the current week, otherwise the first of the month. */
export function openingWeek(rows: SheetRow[], today: string): Week['value'] | undefined {
  const weeks = weeksOf(rows);
  const chosen = weeks.find(({ selected }) => isOn(selected));
  return chosen?.value ?? daysOf(rows[0]).find(({ workDate }) => workDate === today)?.week ?? weeks[0]?.value;
}

/** Whether rows belong to a month. Only the dates of their days show that. */
export const areOfMonth = (rows: SheetRow[], { year, month }: MonthChoice) =>
  !!daysOf(rows[0])[0]?.workDate?.startsWith(`${year}-${String(month).padStart(2, '0')}-`);

/** Replaces a day by its new version. */
const withDay = (days: DayEntry[], day: DayEntry) => days.map((old) => (old.workDate === day.workDate ? day : old));

/** Like `withDay`, in the row of the day's employee. */
export const withDayOf = (rows: SheetRow[], day: DayEntry) =>
  rows.map((row) =>
    row.employeeId === day.employeeId ? { ...row, detail: JSON.stringify(withDay(daysOf(row), day)) } : row,
  );

/** The default counters, shown line by line in two columns. */
const usualCounters = [
  ['Ngày công chuẩn', 'comWork'],
  ['LLV Ko Chấm công', 'ar'],
  ['Thực tế', 'pcWork'],
  ['Nghỉ lễ', 'gov'],
  ['Nghỉ', 'al'],
  ['Sai giờ', 'pcLate'],
  ['Ngày tính công', 'pcPaid'],
  ['Tăng ca', 'weekOT'],
] as const;

/** The counters of a month. Missing values are 0. */
export function countersOf(row: SheetRow): { name: string; value: Figure }[] {
  const own = listIn<{ Name: string; Value: Figure }>(row.summaryDetail) ?? [];
  if (own.length) return own.map(({ Name, Value }) => ({ name: Name, value: Value || 0 }));
  return usualCounters.map(([name, field]) => ({ name, value: row[field] || 0 }));
}
