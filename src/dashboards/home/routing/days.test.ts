/*
 * Checks how the reply for a route card is unpacked and how the figures of its days are worked
 * out. The helpers build a reply in the nested shape that the code reads: a row whose `chartData`
 * is the JSON text of a list with one summary, whose `moreData` is JSON text again.
 */
import { averageDistance, routeIn, summaryIn, travelTime, weekdayOf } from './days';

const rows = (chartData: unknown, chartName = 'Đường đi') => [{ chartName, chartData }];
const summary = (moreData?: unknown) => JSON.stringify([{ aValue: 4, moreData }]);
const days = '[{"workDate":"05/01"}]';

// `toEqual` ignores keys that are undefined, so `{ days: [] }` also matches a result whose
// `chartName` and `summary` are undefined.
test.each([
  [
    'days',
    rows(summary(days)),
    { chartName: 'Đường đi', summary: { aValue: 4, moreData: days }, days: [{ workDate: '05/01' }] },
  ],
  ['no row', [], { days: [] }],
  ['no list', undefined, { days: [] }],
  ['no summary', rows('[]'), { chartName: 'Đường đi', days: [] }],
  ['a summary that cannot be read', rows('<html>'), undefined],
  ['days that cannot be read', rows(summary('<html>')), undefined],
])('a card of days reads a reply with %s', (_, reply, taken) => expect(routeIn(reply)).toEqual(taken));

test('the summary is the first one in the first row', () => {
  expect(summaryIn(rows(summary()))).toEqual({ aValue: 4 });
  expect(summaryIn([])).toBeUndefined();
});

test('the travel time is the sum of all legs that have one', () => {
  // The leg without a `Duration` counts as 0, and the text '1925' is converted before it is added:
  // 1800 + 0 + 1925 = 3725.
  expect(travelTime([{ Duration: { value: 1800 } }, {}, { Duration: { value: '1925' } }])).toBe(3725);
});

test.each([
  [{ startWork: '2024-05-06T08:00:00' }, 'Thứ hai, ngày 6'],
  [{ workDate: '06/05' }, '06/05'],
])('a day is named by its weekday, or by its date as it was sent: %j', (day, name) =>
  expect(weekdayOf(day)).toBe(name),
);

test.each([
  [250, 20, '12.50'],
  [250, 0, '0'],
  [undefined, 20, '0'],
])('%s km in %s days are %s a day', (TotalDistance, count, average) =>
  expect(averageDistance({ TotalDistance }, count)).toBe(average),
);
