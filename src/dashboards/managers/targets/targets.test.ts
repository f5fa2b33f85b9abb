/*
 * Checks which figures are shown for a target, and how records of the server are read.
 */
import { figuresOf, targetsIn } from './targets';

const target = { titleTarget: 'Chỉ tiêu', totalTarget: 50, unitTarget: ' triệu' };
const percent = { titlePercent: 'Tỉ lệ', totalPercent: 80, unitPercent: '%' };

// In the second case the percentage of 80 is dropped because the actual value is 0, so only the
// target is left.
test.each([
  ['each with its unit', { ...target, ...percent, totalActual: 40 }, ['50 triệu', '40', '80%']],
  ['no percentage of 0', { ...target, ...percent, totalActual: 0 }, ['50 triệu']],
  ['nothing at all', { totalTarget: 0, totalActual: -1, totalPercent: null }, []],
])('figures: %s', (_, figures, values) => expect(figuresOf(figures).cards.map(({ value }) => value)).toEqual(values));

test('targets that cannot be read are not taken for an empty list', () => {
  // No record at all counts as empty. `toEqual` ignores the undefined `total`.
  expect(targetsIn([])).toEqual({ tabs: [], rows: [] });
  expect(targetsIn([{ dataById: '[{"n2":"Điện máy"}]' }])?.rows).toEqual([{ n2: 'Điện máy' }]);
  // One unreadable part is enough to reject the record, although its rows can be read.
  expect(targetsIn([{ tabConfig: '[{', dataById: '[]' }])).toBeUndefined();
});
