import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import type { OfficeConfirmDayRow, OfficeConfirmEmployee } from '@/storage/plans/WorkingPlanAPI';

/** A day with the employees who ask for something. */
export interface AskedDay extends OfficeConfirmDayRow {
  people: OfficeConfirmEmployee[];
  /** The text in which a search looks. */
  words: string;
}

export const chipsOf = ({ DataConfirm }: OfficeConfirmEmployee) =>
  listIn<OfficeConfirmEmployee['DataConfirm'][number]>(DataConfirm) ?? [];

/** The colours of chips whose request is decided. Chips have no other sign of a decision. */
const decided = ['success', 'danger'];
const isWaiting = ({ people }: AskedDay) =>
  people.flatMap(chipsOf).some(({ ColorStatus }) => !decided.includes(ColorStatus ?? ''));

/** The search text has no names of members, because "EmployeeName" contains "Nam". */
export function askedDay(row: OfficeConfirmDayRow): AskedDay {
  const people = listIn<OfficeConfirmEmployee>(row.dataEmployee) ?? [];
  const words = people.flatMap((one) => [
    one.EmployeeCode,
    one.EmployeeName,
    ...chipsOf(one).flatMap(({ TitleTypeChange, ChangeValue }) => [TitleTypeChange, ChangeValue]),
  ]);
  return { ...row, people, words: [row.dateView, ...words].join('\n') };
}

/** An employee on a day. The first row of a day also shows the date, and has no employee if the day has none. */
export interface AskedRow {
  day: AskedDay;
  isFirst: boolean;
  employee?: OfficeConfirmEmployee;
}

export const rowsIn = (days: readonly AskedDay[]): AskedRow[] =>
  days.flatMap((day) =>
    (day.people.length ? day.people : [undefined]).map((employee, index) => ({
      day,
      isFirst: !index,
      employee,
    })),
  );

/**
 * The index at which the list opens: the first day with something to decide, otherwise the first day from today on,
 * otherwise the last day.
 */
export const firstOf = (rows: readonly AskedRow[]) =>
  [
    isWaiting,
    ({ date }: AskedDay) => !dayjs(date).isBefore(dayjs(), 'day'),
    (day: AskedDay) => day === rows.at(-1)?.day,
  ]
    .map((isHere) => rows.findIndex(({ day }) => isHere(day)))
    .find((index) => index >= 0);
