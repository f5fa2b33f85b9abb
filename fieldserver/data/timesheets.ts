import type { DayEntry, SheetRow } from '../../src/timesheets/month/monthRows.ts';
import { dayNumber, dayText, hoursText } from '../clock.ts';
import type { Visit } from '../families/visits.ts';
import { accounts } from './people.ts';

/** The employees whose timesheets a supervisor sees. The first is the promoter who can sign in. */
export const team = [
  accounts[0]?.name ?? '',
  'Lê Thị Ngọc Mai',
  'Phạm Gia Huy',
  'Võ Thanh Trúc',
  'Đặng Quốc Việt',
  'Bùi Kim Ngân',
].map((employeeName, index) => {
  const employeeId = index ? 200 + index : 101;
  return { employeeId, employeeCode: `QL${String(employeeId).padStart(5, '0')}`, employeeName };
});
export type Member = (typeof team)[number];

export const shifts = [
  { ShiftCode: 'S', ShiftName: 'Ca sáng' },
  { ShiftCode: 'C', ShiftName: 'Ca chiều' },
  { ShiftCode: 'HC', ShiftName: 'Hành chính' },
  { ShiftCode: 'N', ShiftName: 'Nghỉ phép' },
];

export const reasons = [
  { Code: 1, Reason: 'Quên chấm công ra' },
  { Code: 2, Reason: 'Điện thoại hết pin' },
  { Code: 3, Reason: 'Đi họp tại văn phòng' },
  { Code: 4, Reason: 'Đổi ca theo yêu cầu của cửa hàng' },
  { Code: 5, Reason: 'Lí do khác' },
];

/** The days of a month as "YYYYMMDD". `month` is any text that begins with "YYYYMM". */
export function daysOf(month: string): string[] {
  const [year, number] = [Number(month.slice(0, 4)), Number(month.slice(4, 6))];
  const count = new Date(Date.UTC(year, number, 0)).getUTCDate();
  return Array.from({ length: count }, (_, index) => month.slice(0, 6) + String(index + 1).padStart(2, '0'));
}

const weekdayOf = (day: string) => new Date(`${dayText(Number(day))}T00:00:00Z`).getUTCDay();

/** Colours of days; the legend explains them. */
export const late = '#ffd9a8';
export const decided = '#bfe5c5';

/** Sundays are free. */
export const isWorkday = (day: string) => weekdayOf(day) > 0;

/** The week of the month; weeks begin on Monday. */
const weekOf = (day: string) => Math.ceil((Number(day.slice(6)) + ((weekdayOf(`${day.slice(0, 6)}01`) + 6) % 7)) / 7);

/** A day of a timesheet. A day without work or leave has no shift, and neither has a future day. */
export function dayEntry(employeeId: number, day: string, visits: Visit[], isLeave: boolean): DayEntry {
  const minutes = visits.reduce((sum, visit) => sum + visit.minutes, 0);
  const isOver = Number(day) < dayNumber();
  return {
    employeeId,
    workDate: dayText(Number(day)),
    week: weekOf(day),
    shift: visits.length ? 'HC' : isOver && isLeave ? 'N' : '',
    color: visits.length && isOver && minutes < 8 * 60 ? late : '',
    totalTime: visits.length ? hoursText(minutes) : '',
    ot: visits.reduce((sum, { overtime }) => sum + overtime, 0),
  };
}

/** The timesheet of an employee's month with its counters. */
export function sheetRow(member: Member, month: string, days: DayEntry[]): SheetRow {
  const worked = days.filter(({ shift }) => shift && shift !== 'N').length;
  const al = days.filter(({ shift }) => shift === 'N').length;
  const weeks = [...new Set(days.map(({ week }) => week))];
  return {
    ...member,
    detail: JSON.stringify(days),
    listWeek: JSON.stringify(weeks.map((week) => ({ name: `Tuần ${week}`, value: week }))),
    comWork: daysOf(month).filter(isWorkday).length,
    pcWork: worked,
    al,
    pcPaid: worked + al,
    ar: 0,
    gov: 0,
    pcLate: days.filter(({ color }) => color === late).length,
    weekOT: days.reduce((total, { ot }) => total + Number(ot), 0),
  };
}
