import { firstStop } from '@/core/checks/checks';
import type { PosmProduct } from '@/storage/materials/products';
import { checksOf, isOffTarget } from './checks';

test.each<[Partial<PosmProduct>, boolean]>([
  [{ defaultValue: 3, displayValue: null }, true],
  [{ defaultValue: 3, displayValue: 2, posmNote: 'null' }, true],
  [{ defaultValue: 3, displayValue: 2, posmNote: 'hết hàng' }, false],
  [{ defaultValue: 3, displayValue: 3 }, false],
  [{ defaultValue: 0, displayValue: 2 }, false],
  [{ defaultValue: null, displayValue: 2 }, false],
])('%j needs a note: %s', (row, needs) => expect(isOffTarget(row as PosmProduct)).toBe(needs));

test('a fault of the results leads to its product', async () => {
  const rows = [{ productId: 1 }, { productId: 2, defaultValue: 3 }] as PosmProduct[];
  const results = [
    { title: 'Đã nhập', countInput: 2, code: 0 as const },
    { title: 'Thiếu POSM', countInput: 1, code: 1 as const, productId: 2 },
  ];
  const stop = await firstStop(checksOf({}), { rows, results });
  expect(stop).toMatchObject({ text: 'Lỗi Thiếu POSM 1', at: { row: rows[1] } });
});
