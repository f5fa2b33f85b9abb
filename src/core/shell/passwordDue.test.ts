import { dayjs } from '@/core/format/dates';
import { passwordDue } from './passwordDue';

test.each([
  [20270305, null, true],
  [20270306, null, false],
  [20270101, null, true],
  [undefined, null, false],
  [20270301, '20270228', false],
  [20270301, '20270227', true],
])('a password that ends on %s, put off on %s: %s', (date, putOff, due) => {
  expect(passwordDue(date, putOff, dayjs('2027-02-28'))).toBe(due);
});
