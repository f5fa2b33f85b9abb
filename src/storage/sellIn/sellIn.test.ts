/*
 * Runs the ordering code against a fake SQLite database, with only `fetch`, the toasts and the
 * console log replaced. Before each test the database is built anew with a small catalogue,
 * requests are collected in `sent`, and `answer` decides what the server replies. A test therefore
 * sets `answer` before it sends, then compares the stored rows, the collected bodies and the
 * toasts with what it expects.
 */
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { competitor, dealer, products, sellIn, taskList } from '../tables';
import { getAllDataConfig } from './earlier';
import { dataUploadSellIn, deleteItemSellIn, getDataSellIn, type SellInRow, saveItemSellIn } from './lines';
import { getSellInByServer, SellInAPI } from './orders';
import { uploadSellIn, uploadSellInByShop } from './sends';

jest.mock('@/core/overlay/toasts');

const own = _competitorId;
const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
/**
 * The quotes, the semicolon and the `--` in `orderNo` and `notes` would break a statement into
 * which they were pasted as text, so reading them back unchanged shows that saving keeps values
 * apart from the SQL.
 */
const line = {
  shopId: 5,
  workDate: 20270101,
  orderNo: `HD'010127`,
  dealerId: 2,
  competitorId: own,
  categoryId: 1,
  productId: 1,
  priceNPP: 0,
  priceValue: 20_000,
  quantityValue: 3,
  notes: `"gấp"; --`,
  isUploaded: 0,
};

/** The bodies that arrived, by their addresses. */
let sent: { path: string; body: Record<string, string> }[];
/**
 * Gives the body of the server's reply. If it rejects, the replaced `fetch` rejects too, as it
 * would without a connection.
 */
const answer = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  sent = [];
  // `clearAllMocks` forgets calls but keeps implementations, so what an earlier test made `answer`
  // do has to be dropped here.
  answer.mockReset().mockResolvedValue({ status: 200, messeger: 'Đã gửi' });
  globalThis.fetch = async (address, options) => {
    // The request is recorded before `answer` runs, so a refused or failed one is in `sent` too.
    // The path is what follows the last "sellin", and a request without a body is recorded as
    // null.
    sent.push({ path: String(address).replace(/.*sellin/, ''), body: JSON.parse(String(options?.body ?? null)) });
    return new Response(JSON.stringify(await answer()));
  };
  const tv = { type: own, division: 'Own', categoryId: 1, categoryName: 'Tivi', subCatId: 10, subCategory: 'LED' };
  // Products 3 and 4 exist to be left out of the lists: 3 has the type of another brand and 4 has
  // the code OOS.
  await Insert(products, [
    { ...tv, productId: 1, productCode: 'T1', productName: 'Tivi 1', segmentId: 0 },
    { ...tv, productId: 2, productCode: 'T2', productName: 'Tivi 2', segmentId: 5, segment: '55 inch' },
    { ...tv, productId: 3, productCode: 'B1', productName: 'Tivi 3', type: 900, division: 'Other' },
    { ...tv, productId: 4, productCode: 'OOS', productName: 'Hết' },
  ]);
  await Insert(dealer, [
    { dealerId: 2, dealerName: 'Sài Gòn' },
    { dealerId: 3, dealerName: 'Bình Dương' },
  ]);
  await Insert(competitor, [{ competitorId: 900, competitorName: 'Other' }]);
});

test('only products of the own brand can be ordered', async () => {
  const lists = await getAllDataConfig();
  // Dealers are ordered by name, so Bình Dương (3) precedes Sài Gòn (2) although it was inserted
  // later. Segment 0 of product 1 is not offered, which leaves segment 5 alone.
  expect(lists.map((rows) => rows.map(({ id }) => id))).toEqual([[3, 2], [own], [1], [10], [5], [], [1, 2]]);
});

test('a line is saved as typed, is read with its names and can be changed until it is sent', async () => {
  expect(await saveItemSellIn({ ...line, competitorId: 900, productId: 0, dealerId: 3 })).toBe('Thêm thành công');
  await saveItemSellIn(line);
  await saveItemSellIn({ ...line, workDate: 20270102 });
  const lines = await getDataSellIn(visit);
  // The line saved second comes first, and the one of the next day is absent. Product 0 matches no
  // product, yet its line is still returned, with null as the product name.
  expect(lines).toMatchObject([
    { ...line, productName: 'Tivi 1', categoryName: 'Tivi', dealerName: 'Sài Gòn' },
    { productName: null, categoryName: 'Tivi', competitorName: 'Other', dealerName: 'Bình Dương' },
  ]);
  const change = () => saveItemSellIn({ ...line, id: 2, orderNo: 'other', quantityValue: 9 });
  expect(await change()).toBe('Thay đổi thành công');
  await query('UPDATE sellIn SET isUploaded = 1 WHERE id = 2');
  expect(await change()).toBeUndefined();
  expect(ToastError).toHaveBeenCalledWith(expect.stringContaining('Bạn đã gửi hóa đơn này'));
  await deleteItemSellIn([1, 2]);
  // Of the two lines to be deleted, 1 is gone and 2 stays because it is marked as sent. The
  // quantity is 9 from the first change, while the order number is still the one it was added
  // with.
  expect(await getDataSellIn(visit)).toMatchObject([{ id: 2, orderNo: line.orderNo, quantityValue: 9 }]);
});

test('an accepted send marks only its own lines as sent, and a refused one marks none', async () => {
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  await Insert(sellIn, [
    { ...line, isUploaded: 1 },
    { ...line, isUploaded: null, priceNPP: 1500 },
  ]);
  const marks = async () => [
    (await query<SellInRow>('SELECT * FROM sellIn')).map(({ isUploaded }) => isUploaded),
    await query('SELECT taskDone FROM taskList'),
  ];
  answer.mockResolvedValueOnce({ status: 400, messeger: 'Quá hạn' });
  await uploadSellIn(visit, (await dataUploadSellIn(visit)).res ?? []);
  expect(ToastError).toHaveBeenCalledWith('Quá hạn', expect.anything(), 'top');
  expect(await marks()).toEqual([[1, null], [{ taskDone: 0 }]]);

  // This line is saved while the request is under way, after its body was recorded. The marks must
  // then be 1, 1 and 0: sent earlier, sent now, and still to be sent.
  answer.mockImplementationOnce(async () => {
    await saveItemSellIn(line);
    return { status: 200, messeger: 'Đã gửi' };
  });
  await uploadSellIn(visit, (await dataUploadSellIn(visit)).res ?? []);
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi', 'Thông báo', 'top');
  expect(await marks()).toEqual([[1, 1, 0], [{ taskDone: 1 }]]);
  const Details = JSON.stringify([
    {
      OrderNo: line.orderNo,
      DealerId: 2,
      CompetitorId: own,
      CategoryId: 1,
      ProductId: 1,
      Quantity: 3,
      Price: 20_000,
      Note: line.notes,
      PriceNPP: 1500,
    },
  ]);
  // Index 0 is the refused send. `Details` is compared as text, so the order of its members
  // counts, with `PriceNPP` last.
  expect(sent[1]).toEqual({ path: '/upload', body: { ShopId: 5, WorkDate: 20270101, Details } });
});

test('sending a line for a store returns the outcome', async () => {
  expect(await uploadSellInByShop({ ...line, priceValue: '' })).toMatchObject({ isAccepted: true, text: 'Đã gửi' });
  expect(JSON.parse(sent[0]?.body.Details ?? '')).toMatchObject([{ Price: '', ProductId: 1 }]);
  answer.mockRejectedValue(new Error('broken'));
  expect(await uploadSellInByShop({ ...line, priceValue: 1000 })).toMatchObject({
    isAccepted: false,
    isLost: true,
    text: 'broken',
  });
});

// `undefined` stands for a failed request and an empty list for a store without orders, so callers
// can tell the two apart.
test.each([
  ['orders', async () => ({ statusId: 200, data: [{ orderId: 1 }] }), [{ orderId: 1 }], []],
  ['no orders', async () => ({ statusId: 200, data: null }), [], []],
  ['a refusal', async () => ({ statusId: 400, messager: 'Quá hạn' }), undefined, [['Quá hạn']]],
  ['nothing', () => Promise.reject(new Error('offline')), undefined, []],
])('the server answers with %s', async (_, reply: () => Promise<object>, orders, toasts) => {
  answer.mockImplementation(reply);
  expect(await getSellInByServer({ ShopId: 0, FromDate: '', ToDate: '' })).toEqual(orders);
  expect(await SellInAPI.GetOrderConfirm({ fromDate: '', toDate: '' })).toEqual(orders);
  // Both functions have been called by now, yet a refusal is expected to show one toast in total,
  // and a lost connection none.
  expect(jest.mocked(ToastError).mock.calls).toEqual(toasts);
});

test.each([
  ['an empty list may come without a status, and a line without an answer can then be sent again', { data: null }, []],
  ['a reply of a gateway that has timed out is no list', { message: 'Endpoint request timed out' }, undefined],
])('%s', async (_, reply, orders) => {
  answer.mockResolvedValue(reply);
  expect(await getSellInByServer({ ShopId: 0, FromDate: '', ToDate: '' })).toEqual(orders);
});
