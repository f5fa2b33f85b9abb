/*
 * Runs the writes of sales and of other brands' sales against a fake database that is erased and
 * built anew before each test. The cases fix when a new sale is merged into an unsent one and when
 * it gets its own row, which photos follow it, and what is refused or reported when a write can't
 * be done. Numbers such as `sellId` 1 and 2 rely on the empty tables, as rows are numbered in the
 * order of insertion.
 */
import { ToastError } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { products, trackingCompetitor } from '../tables';
import { checkSellout, reportSellOut_SAVE } from './earlier';
import { clearDataTrackingSellOut, getDataCompetitor, updateItemTrackingSellOut } from './otherBrands';
import { correctSale, deleteSale, getResSellOut, type NewSale, SELLOUTContext, SellOutInsert } from './sales';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101 };
const sale: NewSale = { workId: 7, productId: 1, category: 'Tivi', quantity: 2, price: 5000, upload: 0 };

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

/**
 * `getResSellOut` gives the newest first; reversed, the list follows the order in which the sales
 * were saved.
 */
const quantities = async () => (await getResSellOut(visit)).map(({ quantity }) => quantity).reverse();

// One number means that the second sale was merged (2 + 3 = 5), two that it got its own row. The
// rule isn't symmetric: a new sale without a customer joins one that has a customer, but a new
// sale for 'An' doesn't join one without. An empty text and 'null' count as not entered. A stored
// `upload` of NULL prevents merging, since `NULL <> 1` is not true in SQL. The sale with `workId`
// 8 is saved, but lies outside the visit that is read.
test.each<[first: NewSale, second: NewSale, quantities: number[]]>([
  [{}, {}, [5]],
  [{ customer: 'An', phone: '09', serial: '', IMEI2: null }, { customer: '', phone: 'null', serial: null }, [5]],
  [{}, { customer: 'An' }, [2, 3]],
  [{ phone: '091' }, { phone: '092' }, [2, 3]],
  [{ serial: 'A' }, {}, [2, 3]],
  [{ serial: 'A' }, { serial: 'A' }, [5]],
  [{ serial: 'A' }, { serial: 'A', IMEI2: 'B' }, [2, 3]],
  [{}, { category: 'Tủ lạnh' }, [2, 3]],
  [{}, { workId: 8 }, [2]],
  [{ upload: 1 }, {}, [2, 3]],
  [{ upload: null }, {}, [2, 3]],
])('a sale with %j and then one with %j', async (first, second, found) => {
  await SellOutInsert({ ...sale, ...first });
  await SellOutInsert({ ...sale, quantity: 3, price: 1, ...second });
  expect(await quantities()).toEqual(found);
  // The last row is the oldest sale. It keeps its price of 5000, although the second sale came
  // with price 1.
  expect((await getResSellOut(visit)).at(-1)?.price).toBe(5000);
});

test('the oldest of several equal sales takes the quantity, and a correction changes only one', async () => {
  for (const customer of ['An', 'Bình']) await SellOutInsert({ ...sale, customer });
  await SellOutInsert(sale);
  expect(await quantities()).toEqual([4, 2]);
  await correctSale(2, { quantity: 9 });
  expect(await quantities()).toEqual([4, 9]);
  // Unlike `SellOutInsert`, this adds the quantity to both sales: 4 + 1 and 9 + 1.
  await reportSellOut_SAVE({ workId: 7, productId: 1, quantity: 1 });
  expect(await quantities()).toEqual([5, 10]);
  // Sale 1 is closed, so the next oldest takes the quantity: 10 + 2 = 12.
  await SellOutInsert(sale, [{ sellId: 1 }]);
  expect(await quantities()).toEqual([5, 12]);
});

test('the photos of an invoice move to the sale that takes its quantity', async () => {
  for (const guid of ['first', 'second']) {
    await InsertPhotosItem({ shopId: 5, guid });
    await SellOutInsert({ ...sale, guiId: guid });
  }
  await InsertPhotosItem({ shopId: 5, guid: 'third' });
  await SellOutInsert({ ...sale, serial: 'A', guiId: 'third' });
  const guids = await query('SELECT guid FROM photos ORDER BY id');
  // The second sale was merged into the first, so its photo now carries the guid of the first. The
  // third has a serial number, became a sale of its own and keeps its photo.
  expect(guids).toEqual(['first', 'first', 'third'].map((guid) => ({ guid })));
});

test('a visit without a sale gets one row that says so, and its total is 0', async () => {
  // `NoSell` copies its row from this product; without it, the insert would select nothing.
  await Insert(products, [{ productId: 99, productCode: 'NOSELL', productName: 'Không bán' }]);
  const told = jest.fn();
  expect(await checkSellout(visit)).toBe(false);
  // Two calls at once still leave one row, because the condition that the visit has no sale is
  // part of the insert itself.
  await Promise.all([1, 2].map(() => SELLOUTContext.NoSell(visit, told)));
  expect(await getResSellOut(visit)).toMatchObject([{ productCode: 'NOSELL', reportDate: 20270101, upload: 0 }]);
  expect(await checkSellout(visit)).toBe(true);
  expect(told).toHaveBeenCalledWith({ statusId: 200, messeger: 'Đã lưu' });
  expect(await SELLOUTContext.TotalSellOut(visit)).toBe(0);
  await SellOutInsert(sale);
  expect(await SELLOUTContext.TotalSellOut(visit)).toBe(2);
});

test('a sent sale can not be deleted', async () => {
  // The sent sale goes in first, so the second can't be merged into it and gets `sellId` 2.
  for (const upload of [1, 0]) await SellOutInsert({ ...sale, upload });
  for (const sellId of [1, 2]) await deleteSale({ sellId });
  expect(await getResSellOut(visit)).toMatchObject([{ sellId: 1 }]);
});

test('a sale that can not be saved is not reported as saved', async () => {
  // Without the table both writes fail, and each shows one toast.
  await query('DROP TABLE sellOut');
  const told = jest.fn();
  expect(await SellOutInsert(sale)).toBe(false);
  await SELLOUTContext.NoSell(visit, told);
  expect(told).not.toHaveBeenCalled();
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Lỗi dữ liệu trong máy'], ['Lỗi dữ liệu trong máy']]);
});

test('the other brands of a visit have a row for each category, which keeps what is typed', async () => {
  const pairs = [1, 2].map((competitorId) => ({ competitorId, competitorName: `Hãng ${competitorId}`, categoryId: 4 }));
  await Insert(trackingCompetitor, pairs);
  const [first] = await getDataCompetitor(visit);
  // 0 is a typed value, unlike NULL. It must survive the next `getDataCompetitor`, which seeds the
  // visit again before it reads.
  await updateItemTrackingSellOut({ id: first?.id ?? 0, quantity: 0 });
  const rows = async () => (await getDataCompetitor(visit)).map(({ quantity, amount }) => [quantity, amount]);
  expect(await rows()).toEqual([
    [0, null],
    [null, null],
  ]);
  await clearDataTrackingSellOut(visit);
  expect(await rows()).toEqual([
    [null, null],
    [null, null],
  ]);
});
