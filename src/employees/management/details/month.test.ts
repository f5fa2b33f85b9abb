import { dayjs } from '@/core/format/dates';
import { figuresOf, monthGone } from './month';

test.each([
  ['2027-01-01', '3.23 %', 10, 'success'],
  ['2027-01-12', '38.71 %', 39, 'success'],
  ['2027-01-13', '41.94 %', 42, 'warning'],
  ['2027-01-20', '64.52 %', 65, 'warning'],
  ['2027-02-21', '75.00 %', 75, 'danger'],
  ['2027-02-28', '100.00 %', 100, 'danger'],
])('on %s %s of the month have gone', (day, text, percent, color) => {
  const gone = monthGone(dayjs(day));
  expect([gone.text, Math.round(gone.percent), gone.color]).toEqual([text, percent, color]);
});

test.each([
  [{ Quantity: 3, Amount: 2_500_000, Target: 12, Percent: 25 }, [3, '2.5 M', 12, '25 %']],
  [{ Quantity: 0, Amount: 0, Target: 0, Percent: 0 }, ['-', '0 M', '-', '0 %']],
  [{}, ['-', '-', '-', '-']],
])('the sales %j show %j', (sales, values) => expect(figuresOf(sales).map(({ value }) => value)).toEqual(values));
