import { nothing, tapDay, tapRange } from './selection';

const started = { startDate: '2024-03-28', endDate: '' };
const complete = { startDate: '2024-03-10', endDate: '2024-03-12' };

test.each([
  ['the first tap starts a range', nothing, '2024-03-10', false, { startDate: '2024-03-10', endDate: '' }],
  ['a later day completes it', started, '2024-04-02', false, { startDate: '2024-03-28', endDate: '2024-04-02' }],
  [
    'the same day is a range of one day',
    started,
    '2024-03-28',
    true,
    { startDate: '2024-03-28', endDate: '2024-03-28' },
  ],
  ['an earlier day clears it', started, '2024-03-05', false, nothing],
  [
    'the next tap after a range starts another',
    complete,
    '2024-03-11',
    false,
    { startDate: '2024-03-11', endDate: '' },
  ],
])('%s', (_, selection, day, lockOutMonth, after) => {
  const result = tapRange(selection, day, lockOutMonth);
  expect(result.selection).toEqual(after);
  expect(result.report).toEqual(after.endDate ? [after.startDate, after.endDate] : undefined);
});

test.each([
  ['2024-04-02', started],
  // The same month of another year is another month.
  ['2025-03-30', started],
  ['2024-02-10', nothing],
])('a range that has to stay in its month refuses %s', (day, after) => {
  const result = tapRange(started, day, true);
  expect(result).toEqual({ selection: after, warning: 'Vui lòng chọn ngày bắt đầu - kết thúc trong tháng' });
});

test('a day after the last allowed one is refused and changes nothing', () => {
  expect(tapDay(complete, '2024-05-16', '2024-05-15')).toMatchObject({ selection: complete, warning: /hôm nay/ });
  expect(tapDay(complete, '2024-05-15', '2024-05-15').report).toEqual(['2024-05-15']);
});
