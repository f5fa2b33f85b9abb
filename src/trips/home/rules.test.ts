import type { TripKind } from '../model/kinds';
import { refusalOfNew, refusalOfPlus } from './rules';

const old = 'Bạn không được đăng kí tháng cũ';
const current = 'Bạn không được đăng kí tháng hiện tại';

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-28T08:00') }));
afterEach(() => jest.useRealTimers());

test.each<[TripKind, number, number, number, string | undefined]>([
  ['jorvek', 20270105, 0, 0, current],
  ['jorvek', 20270201, 0, 0, undefined],
  ['jorvek', 20261231, 0, 0, old],
  // Near the end of a month the next one counts as begun.
  ['jorvek', 20270201, 0, 5, current],
  ['jorvek', 20270105, 0, 5, undefined],
  ['jorvek', 20261231, 1, 0, undefined],
  ['default', 20270201, 0, 5, undefined],
  ['default', 20270105, 0, 5, current],
  ['gln', 20270105, 0, 0, undefined],
  ['glnSUP', 20261231, 1, 0, old],
])(
  '%s plans a trip from %d, open month %d, %d days ahead: %s',
  (kind, fromDate, isCreateInMonth, dayCheck, refusal) => {
    const settings = { dayCheck, checkLimit: 0 };
    expect(refusalOfNew({ kind, fromDate, head: { isCreateInMonth }, settings })).toBe(refusal);
  },
);

test('without a limit there is no new trip where one is needed', () => {
  const wish = { fromDate: 20270201, head: { remaining: 0 }, settings: { dayCheck: 0, checkLimit: 1 } };
  expect(refusalOfNew({ kind: 'jorvek', ...wish })).toMatch(/^Hạn mức/);
  expect(refusalOfNew({ kind: 'default', ...wish })).toBeUndefined();
});

test('a trip that was made already is added in time', () => {
  expect(refusalOfPlus({ kind: 'jorvek', fromDate: 20261231 }, true)).toBe(old);
  expect(refusalOfPlus({ kind: 'default', fromDate: 20261231 }, false)).toBeUndefined();
  expect(refusalOfPlus({ kind: 'default', fromDate: 20260105 }, true)).toBe(
    'Vui lòng thêm chuyến đi trong tháng 01-2027',
  );
});
