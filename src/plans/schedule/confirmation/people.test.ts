import type { WeeklyConfirmDay } from '@/storage/plans/WorkingPlanAPI';
import {
  APPROVED,
  firstAsked,
  noteDay,
  type Person,
  peopleIn,
  peopleOf,
  REFUSED,
  setEmployeeConfirm,
  toggleDayConfirm,
  unexplained,
  withDecisions,
} from './people';

const day = (more: Partial<WeeklyConfirmDay>) =>
  ({
    Date: '2027-03-04',
    ShopId: 1,
    EmployeeId: 7,
    WeekByYear: 9,
    ConfirmPlan: 3,
    SupNote: null,
    ...more,
  }) as WeeklyConfirmDay;
const personOf = (...days: WeeklyConfirmDay[]) =>
  peopleOf([{ weekByYear: '9', employeeId: 7, employeeName: 'Hà', planList: JSON.stringify(days) }])[0] as Person;
const decisions = ({ days }: Person) => days.map(({ ConfirmPlan }) => ConfirmPlan);

test('a tap refuses all requests for a store on a day, and the next tap approves them', () => {
  const person = personOf(day({}), day({ ShiftTypeUpdate: 'C' }), day({ ShopId: 2 }), day({ Date: '2027-03-05' }));
  const tap = (one: Person) => toggleDayConfirm(one, day({}));
  expect([tap(person), tap(tap(person)), tap(tap(tap(person)))].map(decisions)).toEqual([
    [-1, -1, 3, 3],
    [1, 1, 3, 3],
    [-1, -1, 3, 3],
  ]);
});

test("deciding for an employee leaves notes and other people's days alone", () => {
  const person = setEmployeeConfirm(personOf(day({ SupNote: 'Rõ' }), day({ EmployeeId: 8 })), APPROVED);
  expect(person.days).toEqual([day({ SupNote: 'Rõ', ConfirmPlan: 1 }), day({ EmployeeId: 8 })]);
});

test('a refusal needs a reason, for which a blank is enough', () => {
  const refused = setEmployeeConfirm(personOf(day({}), day({ ShopId: 2 })), REFUSED);
  expect(unexplained([personOf(day({})), refused])?.place).toBe(0);
  const half = noteDay(refused, 0, ' ');
  expect(unexplained([half])?.place).toBe(1);
  expect(unexplained([noteDay(half, 1, 'Thiếu người')])).toBeUndefined();
});

test('a week has the employees with its number, and without weeks there are none', () => {
  const people = [personOf(day({}))];
  const week = { weekByYear: null, fromDate: null, toDate: null };
  expect([9, 10].map((weekNum) => peopleIn(people, { ...week, weekNum }).length)).toEqual([1, 0]);
  expect(peopleIn(people, undefined)).toEqual([]);
});

test('the first week with a request is shown first, or the current week if there is none', () => {
  jest.useFakeTimers({ now: new Date('2027-03-10T09:00:00') });
  const weeks = [8, 9, 10].map((weekNum) => ({ weekNum, weekByYear: null, fromDate: null, toDate: null }));
  expect([firstAsked([personOf(day({}))], weeks), firstAsked([], weeks), firstAsked([], [])]).toEqual([1, 2, 0]);
  jest.useRealTimers();
});

test('after a reload decisions are kept only for the same requests', () => {
  const decided = noteDay(
    setEmployeeConfirm(personOf(day({}), day({ ShopId: 2, ShiftTypeUpdate: 'S' }), day({ ShopId: 3 })), REFUSED),
    0,
    'Rõ',
  );
  const others = [day({ ShopId: 2, ShiftTypeUpdate: 'C' }), day({ ShopId: 3, Notes: 'Họp' })];
  const [merged] = withDecisions([personOf(...others, day({}))], [decided]);
  expect(merged?.days).toEqual([...others, day({ ConfirmPlan: -1, SupNote: 'Rõ' })]);
  expect(merged?.isChanged).toBe(true);
  // A decision that the server has is no longer unsent, and is not replaced by a day without a decision.
  const arrived = personOf(...decided.days);
  expect(withDecisions([arrived], [decided])).toEqual([arrived]);
  expect(withDecisions([arrived], [personOf(day({}))])).toEqual([arrived]);
});
