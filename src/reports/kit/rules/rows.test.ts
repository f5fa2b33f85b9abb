import { type Checks, firstStop } from '@/core/checks/checks';
import { among, breaks, eachRow, has, isPositive, lacks, someRow } from './rows';

interface Row {
  name: string;
  quantity?: number | string | null;
  stock?: number | null;
  price?: number | null;
  bonus?: number | null;
}

const say = (text: string) => (row: Row) => ({ text: `${text} ${row.name}`, title: 'Thông báo' });
const checks: Checks<{ rows: readonly Row[] }> = [
  someRow(({ quantity, stock, price }) => [quantity, stock, price].some(has), { text: 'empty' }),
  eachRow(
    among(
      ({ quantity }) => has(quantity),
      breaks('price', { min: 10_000, step: 1000 }, say('price')),
      breaks('bonus', { min: 1000, step: 1000 }, say('bonus')),
    ),
  ),
  eachRow(lacks('price', say('no price'), ({ bonus }) => isPositive(bonus))),
  eachRow(lacks('quantity', say('no quantity'), ({ price, stock }) => isPositive(price) || has(stock))),
];

test.each<[Omit<Row, 'name'>[], text?: string, field?: string]>([
  [[{}, { quantity: 'null' }], 'empty'],
  [[{ quantity: 0 }, {}], undefined],
  [[{ quantity: 1, price: 10_000, bonus: 1000 }], undefined],
  [[{ quantity: 1, price: 10_500 }], 'price 1', 'price'],
  [
    [
      { quantity: 1, bonus: 500 },
      { quantity: 1, price: 9000 },
    ],
    'bonus 1',
    'bonus',
  ],
  [[{ price: 9000 }, { quantity: 1, bonus: 2000 }], 'no price 2', 'price'],
  [[{ stock: 0 }], 'no quantity 1', 'quantity'],
  [[{ price: 0 }], undefined],
])('the rows %j are refused with: %s', async (values, ...[text, field]) => {
  const rows = values.map((row, index) => ({ ...row, name: String(index + 1) }));
  const stop = await firstStop(checks, { rows });
  expect(stop?.text).toBe(text);
  expect(stop?.at).toEqual(field && { row: rows.find(({ name }) => text?.endsWith(name)), field });
});
