import { firstStop } from '@/core/checks/checks';
import { countedOf, type ModelRow, mayAdd, summaryOf, withModel } from './models';

const line = (values: Partial<ModelRow> = {}): ModelRow => ({
  id: 2,
  name: 'Jotha',
  categoryId: 1,
  isAdd: 1,
  ...values,
});
const known = line({ isAdd: 0, model: 'QX55', quantity: 1, categoryId: 4 });

test.each<[Partial<ModelRow>, string | undefined]>([
  [{ categoryId: 300, model: 'QX65', quantity: 1 }, 'Bạn chưa chọn dòng laptop'],
  [{ model: 'QX6', quantity: 1 }, 'Vui lòng nhập đầy đủ tên sản phẩm'],
  [{ model: 'QX65' }, 'Vui lòng nhập số lượng'],
  [{ model: 'QX65', quantity: null }, 'Số lượng không hợp lệ'],
  [{ model: 'QX55', quantity: 1 }, 'Mã sản phẩm này bạn đã thêm vào trước đó, vui lòng kiểm tra lại'],
  [{ model: 'qx55', quantity: 0 }, undefined],
])('the refusal of a new model with %j: %s', async (entered, text) => {
  expect((await firstStop([mayAdd], { line: line(entered), rows: [known] }))?.text).toBe(text);
});

test('the line of an added model keeps its number, and a model with the number 0 does not count', () => {
  const rows = withModel([line({ model: 'QX65', quantity: 3 }), known], line({ model: 'QX65', quantity: 3 }));
  expect(rows.map(({ isAdd, model, quantity }) => [isAdd, model, quantity])).toEqual([
    [1, '', 3],
    [0, 'QX55', 1],
    [0, 'QX65', 3],
  ]);
  const all = [...rows, line({ isAdd: 0, model: 'NONE', quantity: 0 })];
  expect(countedOf(all)).toHaveLength(2);
  const categories = [1, 4].map((id) => ({ id, name: `${id}`, division: null }));
  expect(summaryOf(all, categories)).toEqual({
    lines: [
      { name: '1', quantity: 3 },
      { name: '4', quantity: 1 },
    ],
    total: 4,
  });
});
