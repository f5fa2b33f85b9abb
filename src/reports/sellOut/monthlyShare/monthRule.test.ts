import { faultOfMonth } from './monthRule';

test.each([
  ['2025-03-03', [3, 2025], undefined],
  ['2025-03-05', [2, 2025], undefined],
  ['2025-03-03', [1, 2025], /quá xa/],
  ['2025-03-03', [12, 2024], /quá xa/],
  ['2025-03-03', [11, 2024], /quá xa/],
  ['2025-03-03', [4, 2025], /lớn hơn/],
  ['2025-03-03', [1, 2026], /lớn hơn/],
  ['2025-03-06', [2, 2025], /^Qua ngày 5 /],
  ['2025-03-06', [12, 2024], /^Qua ngày 5 /],
  ['2025-03-06', [11, 2024], /quá xa/],
  ['2025-01-02', [12, 2024], undefined],
  ['2025-01-02', [12, 2023], /quá xa/],
  ['2025-01-06', [12, 2024], /^Qua ngày 5 /],
])('the refusal on %s of the month %j: %s', (today, [month, year], fault) => {
  const found = faultOfMonth({ month, year }, 5, new Date(`${today}T12:00:00`));
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
  expect(faultOfMonth({ month, year }, 0, new Date(today))).toBeUndefined();
});
