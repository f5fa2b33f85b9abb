import { dayjs } from '@/core/format/dates';
import { isOutdated } from './isOutdated';

test.each([
  ['2027-03-01T09:40', '2027-03-01T09:55', false],
  ['2027-03-01T09:40', '2027-03-01T10:05', true],
  ['2027-03-01T23:50', '2027-03-02T00:10', true],
  ['2027-03-01T10:20', '2027-03-02T10:40', true],
])('left at %s, back at %s: starts again %s', (left, back, again) => {
  expect(isOutdated(new Date(left), dayjs(back))).toBe(again);
});
