import { dayjs } from '@/core/format/dates';
import { dayText, mondayOf, within } from './days';

test.each([
  ['2027-02-28', '2027-02-22'],
  ['2027-03-01', '2027-03-01'],
])('the week of %s begins on %s', (day, monday) => expect(dayText(mondayOf(dayjs(day)))).toBe(monday));

test.each([
  ['2027-02-15', { min: '2027/02/01', max: '2027/02/28' }, '2027-02-15'],
  ['2027-01-31', { min: 20270201, max: null }, '2027-02-01'],
  ['2027-03-01', { min: '', max: '2027-02-28T00:00:00' }, '2027-02-28'],
  ['2027-03-01', { min: '-', max: undefined }, '2027-03-01'],
])('%s within %j is %s', (day, limits, found) => {
  expect(within(day, limits)).toBe(found);
});
