import { dayjs } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import type { OfficeConfirmDayRow, OfficeConfirmEmployee } from '@/storage/plans/WorkingPlanAPI';

/** A day, and who asks for something on it. */
export interface AskedDay extends OfficeConfirmDayRow {
  people: OfficeConfirmEmployee[];
  /** What the list is searched for. */
  words: string;
}

export const chipsOf = ({ DataConfirm }: OfficeConfirmEmployee) =>
  listIn<OfficeConfirmEmployee['DataConfirm'][number]>(DataConfirm) ?? [];

/** Chips tell a decision by its colour alone. */
const decided = ['success', 'danger'];
const isWaiting = ({ people }: AskedDay) =>
  people.flatMap(chipsOf).some(({ ColorStatus }) => !decided.includes(ColorStatus ?? ''));

/** The names of members are no words: "EmployeeName" holds "Nam". */
export function askedDay(row: OfficeConfirmDayRow): AskedDay {
  const people = listIn<OfficeConfirmEmployee>(row.dataEmployee) ?? [];
  const words = people.flatMap((one) => [
    one.EmployeeCode,
    one.EmployeeName,
    ...chipsOf(one).flatMap(({ TitleTypeChange, ChangeValue }) => [TitleTypeChange, ChangeValue]),
  ]);
  return { ...row, people, words: [row.dateView, ...words].join('\n') };
}

/** An employee on a day, with whom the name of the day stands if nobody comes before; a day may have nobody. */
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

/** Where the list opens: at the first day with something to decide, else at today or the last day before it. */
export const firstOf = (rows: readonly AskedRow[]) =>
  [
    isWaiting,
    ({ date }: AskedDay) => !dayjs(date).isBefore(dayjs(), 'day'),
    (day: AskedDay) => day === rows.at(-1)?.day,
  ]
    .map((isHere) => rows.findIndex(({ day }) => isHere(day)))
    .find((index) => index >= 0);
