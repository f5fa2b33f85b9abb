import { type EvidenceSale, salesWith } from './evidenceSales';

const sales = ['Thiếu', 'Chờ duyệt', null].map((statusEvident) => ({ statusEvident }) as EvidenceSale);

test.each<[status: string | undefined, statuses: string[], found: number]>([
  ['Thiếu', ['Thiếu', 'Chờ duyệt'], 1],
  [undefined, ['Thiếu', 'Chờ duyệt'], 3],
  ['Thiếu', ['Chờ duyệt'], 3],
])('status %s finds, of the statuses %s, %i sales', (status, statuses, found) =>
  expect(salesWith({ name: 'A', sales, statuses }, status)).toHaveLength(found),
);
