import type { DayEntry, SheetRow } from '../../src/timesheets/month/monthRows.ts';
import { dayText } from '../clock.ts';
import { accounts } from './people.ts';
import { inTurn } from './random.ts';

/** Whose timesheets a supervisor sees; the promoter who can sign in is the first. */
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

/** The days of a month as "YYYYMMDD"; the month is told by any of its days. */
export function daysOf(month: string): string[] {
  const [year, number] = [Number(month.slice(0, 4)), Number(month.slice(4, 6))];
  const count = new Date(Date.UTC(year, number, 0)).getUTCDate();
  return Array.from({ length: count }, (_, index) => month.slice(0, 6) + String(index + 1).padStart(2, '0'));
}

const weekdayOf = (day: string) => new Date(`${dayText(Number(day))}T00:00:00Z`).getUTCDay();

/** Colours of days; the legend explains them. */
export const late = '#ffd9a8';
export const decided = '#bfe5c5';

/** An employee's day: Sundays are free, and now and then somebody is late. */
export function dayEntry(employeeId: number, day: string, firstWeekday: number): DayEntry {
  const number = Number(day.slice(6));
  const isFree = weekdayOf(day) === 0;
  const isLate = !isFree && (number + employeeId) % 9 === 0;
  return {
    employeeId,
    workDate: dayText(Number(day)),
    week: Math.ceil((number + firstWeekday) / 7),
    shift: isFree ? '' : (inTurn(shifts.slice(0, 2), Math.floor(number / 7) + employeeId).ShiftCode ?? ''),
    color: isLate ? late : '',
    totalTime: isFree ? '' : isLate ? '7:10' : '8:00',
    ot: !isFree && number % 11 === 0 ? 2 : 0,
  };
}

/** The timesheet of an employee's month with its counters; `confirmed` are the days that were decided. */
export function sheetRow(member: Member, month: string, confirmed: DayEntry[]): SheetRow {
  const days = daysOf(month);
  // Weeks begin on Monday.
  const first = (weekdayOf(days[0] ?? month) + 6) % 7;
  const detail = days.map((day) => {
    const entry = dayEntry(member.employeeId, day, first);
    return { ...entry, ...confirmed.find(({ workDate }) => workDate === entry.workDate) };
  });
  const worked = detail.filter(({ shift }) => shift && shift !== 'N');
  const weeks = Math.max(...detail.map(({ week }) => Number(week)));
  return {
    ...member,
    detail: JSON.stringify(detail),
    listWeek: JSON.stringify(
      Array.from({ length: weeks }, (_, index) => ({ name: `Tuần ${index + 1}`, value: index + 1 })),
    ),
    comWork: 26,
    pcWork: worked.length,
    al: detail.filter(({ shift }) => shift === 'N').length,
    pcPaid: worked.length,
    ar: 0,
    gov: 0,
    pcLate: detail.filter(({ color }) => color === late).length,
    weekOT: detail.reduce((total, { ot }) => total + Number(ot), 0),
  };
}
