import { firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { brandsOf, changed, checks, emptied, hasEntries, sheetOf } from './sheet';

jest.mock('@/core/network/network', () => ({ checkNetwork: async () => true }));
jest.mock('@/core/overlay/dialogs', () => ({ confirm: jest.fn(async () => true) }));

const brand = (CompetitorId: number, products: object[]) => ({
  CompetitorId,
  CompetitorName: `B${CompetitorId}`,
  mark: 'x',
  ListProduct: JSON.stringify(products),
});
// The ids of products are only unique within a brand.
const brands = [
  brand(1, [{ ProductId: 5, ProductName: 'P', CategoryName: 'C', odd: [1] }]),
  brand(2, [{ ProductId: 5 }]),
];
const sheet = (rule = 0, input: object = {}) =>
  sheetOf({
    dealerCode: 'D',
    dealerNameTitle: 'D',
    listCompetitor: JSON.stringify(brands),
    listInput: JSON.stringify([{ id: 1, name: 'Giá', displayType: 'price', min: 0, isRequired: 1, ...input }]),
    listNote: JSON.stringify([{ noteType: 'note', name: 'Lý do' }]),
    listConfig: JSON.stringify({ isConstraintByDealer: rule }),
  });

const filled = (values: object, ...rules: Parameters<typeof sheet>) => {
  const empty = sheet(...rules);
  return { ...empty, rows: empty.rows.map((row) => (row.divisionId === 1 ? changed(row, values) : row)) };
};

test('a sheet is sent back unchanged except for the entries', () => {
  expect(brandsOf(sheet())).toEqual(brands);
  const entered = filled({ price: 2000, isCheck: 1 });
  const [first, second] = brandsOf(entered);
  expect(JSON.parse(first?.ListProduct ?? '')).toEqual([
    { ProductId: 5, ProductName: 'P', CategoryName: 'C', odd: [1], price: 2000, isCheck: 1 },
  ]);
  expect(second).toEqual(brands[1]);
  expect(emptied(entered)[0]).toMatchObject({ price: null, isCheck: 1, product: { price: null, isCheck: 1 } });
});

test.each<[told: string | undefined, values: object, rule?: number, input?: object]>([
  ['Bạn chưa nhập bất kì dữ liệu nào!', {}],
  ['Bạn chưa nhập bất kì dữ liệu nào!', { price: 0, note: '' }],
  ['Chưa nhập Giá sản phẩm P - C - B1', { note: 'Hết hàng' }],
  ['Sai định dạng Giá sản phẩm P - C - B1', { price: 500 }],
  ['Sai định dạng Giá sản phẩm P - C - B1', { price: 750 }, 0, { min: '500' }],
  ['Nhập Lý do tối thiểu 5 kí tự P - C - B1', { price: 1500, note: 'Hết' }],
  ['Bạn chưa điền đủ thông tin các đối thủ!', { price: 1500 }, 1],
  [undefined, { price: 1500 }],
  [undefined, { price: 0 }, 0, { isZero: 1 }],
])('the refusal "%s" of a sheet with %j', async (told, values, ...more) => {
  expect((await firstStop(checks, filled(values, ...more)))?.text).toBe(told);
});

test.each<[boolean, object]>([
  [true, { price: 2000 }],
  [true, { price: 0 }],
  [true, { note: 'Hết hàng' }],
  [true, { isCheck: 1 }],
  [false, { price: null, note: '' }],
])('the sheet has unsent entries: %s, with %j', (isEntered, values) => {
  expect(hasEntries(filled(values))).toBe(isEntered);
});

test('a chain can replace the usual question by one about empty brands', async () => {
  await firstStop(checks, filled({ price: 1500 }, 2));
  expect(confirm).toHaveBeenLastCalledWith('Xác nhận', expect.stringContaining('Có muốn lưu'), 'Đồng ý', 'Huỷ');
});
