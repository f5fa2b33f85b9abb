import { dayjs } from '@/core/format/dates';
import { isOn, listIn } from '@/core/format/read';
import type { WeeklyConfirmDay, WeeklyConfirmRow, WeeklyConfirmWeek } from '@/storage/plans/WorkingPlanAPI';
import { hasSame, isSame } from '../../parts/same';

/** An employee's days of a week that wait for a decision. */
export interface Person extends Omit<WeeklyConfirmRow, 'planList'> {
  days: WeeklyConfirmDay[];
  /** Something is decided that the server does not have. */
  isChanged?: boolean;
}

export const APPROVED = 1;
export const REFUSED = -1;
export type Decision = typeof APPROVED | typeof REFUSED;

export const isRefused = ({ ConfirmPlan }: WeeklyConfirmDay) => Number(ConfirmPlan) === REFUSED;

export const peopleOf = (rows: readonly WeeklyConfirmRow[]): Person[] =>
  rows.map(({ planList, ...row }) => ({ ...row, days: listIn<WeeklyConfirmDay>(planList) ?? [] }));

export const isSamePerson = (one: Person, other: Person) =>
  isSame(one.employeeId, other.employeeId) && isSame(one.weekByYear, other.weekByYear);

/** The employees with requests in a week. */
export const peopleIn = (people: readonly Person[], week: WeeklyConfirmWeek | undefined) =>
  week ? people.filter(({ weekByYear }) => isSame(weekByYear, week.weekNum)) : [];

/** The index of the first week with a request, otherwise that of the current week. */
export function firstAsked(people: readonly Person[], weeks: readonly WeeklyConfirmWeek[]) {
  const asked = weeks.findIndex((week) => peopleIn(people, week).length);
  const running = weeks.findIndex(({ weekNum }) => isOn(weekNum, dayjs().isoWeek()));
  return Math.max(0, asked < 0 ? running : asked);
}

type Change = (day: WeeklyConfirmDay, index: number) => Partial<WeeklyConfirmDay> | false;

const changed = (person: Person, change: Change): Person => ({
  ...person,
  days: person.days.map((day, index) => ({ ...day, ...change(day, index) })),
  isChanged: true,
});

export const setEmployeeConfirm = (person: Person, ConfirmPlan: Decision) =>
  changed(
    person,
    ({ WeekByYear, EmployeeId }) =>
      isSame(WeekByYear, person.weekByYear) && isSame(EmployeeId, person.employeeId) && { ConfirmPlan },
  );

/** Changes each request for the store on that day: a refused one is approved, any other one refused. */
export const toggleDayConfirm = (person: Person, { Date: date, ShopId }: WeeklyConfirmDay) =>
  changed(
    person,
    (day) => day.Date === date && day.ShopId === ShopId && { ConfirmPlan: isRefused(day) ? APPROVED : REFUSED },
  );

export const noteDay = (person: Person, index: number, SupNote: string) =>
  changed(person, (_, at) => at === index && { SupNote });

/** The first refusal without a reason. */
export function unexplained(people: readonly Person[]) {
  for (const person of people) {
    const index = person.days.findIndex((day) => isRefused(day) && !day.SupNote);
    const day = person.days[index];
    if (day) return { person, day, place: index };
  }
}

const isSameRequest = (one: WeeklyConfirmDay, other: WeeklyConfirmDay) =>
  hasSame(one, other, ['Date', 'ShopId', 'ShiftTypeUpdate', 'Notes']);

const isDecided = ({ ConfirmPlan }: WeeklyConfirmDay) => [APPROVED, REFUSED].includes(Number(ConfirmPlan));

/** Returns the newly loaded requests, with earlier decisions on the same ones that the server does not have. */
export const withDecisions = (people: readonly Person[], decided: readonly Person[]): Person[] =>
  people.map((person) => {
    const days = decided.find((one) => isSamePerson(one, person))?.days.filter(isDecided) ?? [];
    const left = person.days.map((day) => {
      const { ConfirmPlan, SupNote } = days.find((one) => isSameRequest(one, day)) ?? day;
      return (!isSame(ConfirmPlan, day.ConfirmPlan) || SupNote !== day.SupNote) && { ConfirmPlan, SupNote };
    });
    return left.some(Boolean) ? changed(person, (_, index) => left[index] ?? false) : person;
  });
