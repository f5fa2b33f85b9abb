/*
 * Covers the checks of the stock reports and the conversion of a warehouse's stock between the
 * server's lines and the form's items. The table runs each list of checks through `firstStop` and
 * compares the text of the first check that stops, with undefined where none does.
 */
import { type Checks, firstStop } from '@/core/checks/checks';
import { confirm } from '@/core/overlay/dialogs';
import { _competitorId, _competitorName } from '@/editions/config';
import { checksOfCarried, checksOfCounts, checksOfWarehouse } from './checks';
import type { StockItem } from './item';
import { countsOf, isWarehouseSent, itemsOf, linesOf } from './warehouse';

jest.mock('@/core/overlay/dialogs');
// A question asked through `confirm` counts as answered with yes, so it doesn't stop the rows that
// are expected to pass.
jest.mocked(confirm).mockResolvedValue(true);

/**
 * Carries both the name and the id of the own brand, because `checksOfCarried` compares the name
 * and `checksOfWarehouse` the id.
 */
const own = { division: _competitorName, divisionId: _competitorId, productName: 'T1' };
const other = { division: 'Other', divisionId: 900, productName: 'T2' };
const nothing = 'Vui lòng làm báo cáo';
const noCount = `Sản phẩm ${_competitorName} - T1 có kinh doanh nhưng chưa nhập số lượng`;

// `never` lets lists with different facts share one table.
test.each<[string, Checks<never>, Partial<StockItem>[], string | undefined]>([
  ['counts: a choice alone', checksOfCounts, [{ ...own, haveBusiness: 1 }], nothing],
  ['counts: a last stock of 0', checksOfCounts, [{ ...own, quanity: 0 }], undefined],
  ['carried: nothing', checksOfCarried, [], nothing],
  ['carried: another brand without a count', checksOfCarried, [{ ...other, haveBusiness: 1 }], undefined],
  [
    'carried: the own brand without a count',
    checksOfCarried,
    [
      { ...other, quanity: 1 },
      { ...own, haveBusiness: 1 },
    ],
    noCount,
  ],
  ['warehouse: nothing', checksOfWarehouse, [], 'Bạn chưa nhập thông tin tình trạng kho!'],
  ['warehouse: a count of 0', checksOfWarehouse, [{ ...own, haveBusiness: 1, quanity: 0 }], undefined],
  [
    'warehouse: the own brand without a count',
    checksOfWarehouse,
    [{ ...own, haveBusiness: 1, quanity: null }],
    noCount,
  ],
])('%s', async (_, checks, rows, text) => {
  expect((await firstStop(checks, { rows } as never))?.text).toBe(text);
});

const warehouse = { warehouseId: 4, wareHouseCode: 'K4', wareHouseName: 'Kho', address: '' };
/**
 * The type 900 becomes `divisionId` in `itemsOf` and returns as `type` in `linesOf`.
 */
const products = [1, 2].map((productId) => ({ productId, type: 900 })) as object as Parameters<typeof itemsOf>[0];

test('a warehouse starts from the stock that the server has, and its other products are empty', () => {
  // Product 1 is missing from this list, so its fields become null. Product 9 is not among the
  // products, so it yields no line. The stock of 0 for product 2 must stay 0 and not turn into
  // null.
  const known = {
    ...warehouse,
    listStock: '[{"ProductId":2,"Stock":0,"HaveBusiness":1,"IsUpload":1},{"ProductId":9}]',
  };
  // True because the first line has `IsUpload` 1. The later lines are not looked at.
  expect(isWarehouseSent(known)).toBe(true);
  expect(linesOf(known, itemsOf(products, countsOf(known, products)))).toEqual([
    { WarehouseId: 4, ProductId: 1, Stock: null, HaveBusiness: null, type: 900 },
    { WarehouseId: 4, ProductId: 2, Stock: 0, HaveBusiness: 1, type: 900 },
  ]);
  // Valid JSON, but not a list. It is treated like an empty one: not sent, and without entries.
  const unread = { ...warehouse, listStock: '"x"' };
  expect([isWarehouseSent(unread), countsOf(unread, products)[2]?.haveBusiness]).toEqual([false, null]);
});
