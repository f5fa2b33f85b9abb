import { blank, lackOf, type NewModel, rowOf } from './newModel';

const named = { ...blank, modelName: 'Tủ lạnh đá 90L' };
const placed = { ...named, categoryId: 2, categoryName: 'Tủ lạnh' };
const whole = { ...placed, subCatId: 21, subCategory: 'Mini' };

test.each<[string | undefined, NewModel]>([
  ['Bạn chưa điền tên sản phẩm!', { ...whole, modelName: '  ' }],
  ['Bạn chưa chọn ngành hàng!', named],
  ['Bạn chưa chọn ngành hàng nhỏ!', placed],
  [undefined, whole],
])('the refusal "%s" of a new model', (lack, model) => expect(lackOf(model)).toBe(lack));

test('the name of an added model is simplified, and its quantity is at least 1', () => {
  const brand = { divisionId: 3, division: 'Dravo' };
  const row = rowOf({ ...whole, quantity: 0, netValue: 5000 }, brand, { workId: 7, workDate: 20270101 });
  expect(row).toMatchObject({ ...brand, workId: 7, modelName: 'TULANHDA90L', quantity: 1, netValue: 5000 });
});
