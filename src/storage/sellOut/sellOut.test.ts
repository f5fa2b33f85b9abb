/*
 * Checks the search for serial numbers that were already sold, and the two ways of sending sales.
 * `sell` fills the tables, replaces `fetch` so that request bodies land in `sent`, and returns the
 * visit's unsent sales. A test then sets what `answer` gives, sends, and uses `marked` to see
 * which rows the reply changed. `sent` and `answer` are shared between the tests, so `sell` has to
 * run before a test sets its own answers.
 */
import { alertError } from '@/core/overlay/dialogs';
import { alertToast } from '@/core/overlay/toasts';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { sellOut, taskList } from '../tables';
import { uploadSelloutData, uploadSelloutWFH } from './earlier';
import { Check2IMEISellout, CheckIMEISellout, SellOutUpload } from './sales';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
});

const ids = (rows: { sellId: number }[] = []) => rows.map(({ sellId }) => sellId);

test('serial numbers that were already sold are found', async () => {
  await Insert(sellOut, [
    { workId: 7, productId: 1, serial: 'ABC', IMEI2: 'X1' },
    { workId: 8, productId: 1, serial: 'DEF', IMEI2: '' },
    { workId: 8, productId: 2, serial: '', IMEI2: 'abc' },
  ]);
  // Letter case doesn't matter, but the column does: sale 3 has 'abc' as its `IMEI2` and is found
  // only when that kind is asked for.
  expect(ids(await CheckIMEISellout('abc'))).toEqual([1]);
  expect(ids(await CheckIMEISellout('abc', 'IMEI2'))).toEqual([3]);
  // Sale 3 has an empty serial number, which must not count as equal to an empty search.
  expect(ids(await CheckIMEISellout(''))).toEqual([]);
});

// The arguments are serial, IMEI2, product, the sale to leave out, and `checkDuplicate`. With
// 'abc' and 'x2' no sale has both numbers, so sale 1 is found only if `checkDuplicate` is 1.
// Leaving out sale 1 itself gives nothing, so a sale doesn't clash with its own numbers. The last
// case shows that an empty IMEI2 doesn't match the empty one of sale 2.
test.each<[Parameters<typeof Check2IMEISellout>, number[]]>([
  [['abc', 'x1', 1], [1]],
  [['abc', 'x1', 1, 0], [1]],
  [['abc', 'x1', 1, 1], []],
  [['abc', 'x1', 2], []],
  [['abc', 'x2', 1], []],
  [['abc', 'x2', 1, 0, 1], [1]],
  [['abd', 'x1', 1, null, 1], [1]],
  [['abc', 'x2', 1, 1, 1], []],
  [['new', '', 1, 0, 1], []],
])('sales are found by the serial numbers %j', async (pair, found) => {
  await Insert(sellOut, [
    { productId: 1, serial: 'ABC', IMEI2: 'X1' },
    { productId: 1, serial: 'DEF', IMEI2: '' },
  ]);
  expect(ids(await Check2IMEISellout(...pair))).toEqual(found);
});

const answer = jest.fn();
let sent: Record<string, unknown>[];

async function sell() {
  sent = [];
  answer.mockReset().mockResolvedValue({ status: 200 });
  globalThis.fetch = async (_, options) => {
    const { PhotoData, ...body } = JSON.parse(String(options?.body));
    sent.push(body);
    return new Response(JSON.stringify(await answer()));
  };
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  const sale = { workId: 7, shopId: 5, reportDate: '2027-01-01', productId: 1, productCode: 'TV', quantity: 1 };
  // Sales 1 and 2 are the ones to send. Sale 3 is already sent and sale 4 belongs to another
  // visit. Sale 2 has its customer in the older column `custName`.
  await Insert(sellOut, [
    { ...sale, price: '', customer: 'An', serial: 'S1', phone: 'null', upload: 0 },
    { ...sale, price: 9000000, customer: '', custName: 'Bình' },
    { ...sale, quantity: 5, upload: 1 },
    { ...sale, workId: 8, shopId: 6 },
  ]);
  const photo = { shopId: 5, photoDate: 20270101, reportId: 0, photoType: 'BILL', fileUpload: 1 };
  await InsertPhotosItem({ ...photo, photoPath: 'file://Photo/a.jpg', accuracy: 0, guid: 'g', dataUpload: 0 });
  return (await SellOutUpload(visit)).res ?? [];
}

/**
 * The numbers of the sent sales, then how many photos and how many tasks are marked. Sale 3 is in
 * the first list from the start.
 */
const marked = async () => [
  ids(await query('SELECT sellId FROM sellOut WHERE upload = 1')),
  (await query('SELECT id FROM photos WHERE dataUpload = 1')).length,
  (await query('SELECT shopId FROM taskList WHERE taskDone = 1')).length,
];

test('the sales of a visit are sent with their evidence, and only they are marked as sent', async () => {
  const sales = await sell();
  expect(ids(sales)).toEqual([1, 2]);
  // The rows change while the request is under way: a sale is added, and sale 2 gets another
  // quantity.
  answer.mockImplementation(async () => {
    await Insert(sellOut, [{ workId: 7, quantity: 1 }]);
    await query('UPDATE sellOut SET quantity = 2 WHERE sellId = 2');
    return { status: 200 };
  });
  const [success, failure] = [jest.fn(), jest.fn()];
  await uploadSelloutData(sales, visit, success, failure);
  expect(sent).toMatchObject([{ ShopId: 5, SellDate: '2027-01-01' }]);
  // The empty price travels as 0, and the phone 'null' as a real null.
  expect(JSON.parse(String(sent[0]?.Details))).toMatchObject([
    { ShopId: 5, ProductId: 1, ProductCode: 'TV', Price: 0, CustName: 'An', CustPhone: null, IMEI1: 'S1', guiId: null },
    { Price: 9000000, CustName: 'Bình' },
  ]);
  // An accuracy of 0 travels as -1.
  expect(JSON.parse(String(sent[0]?.Photos))).toMatchObject([
    { photoName: 'a.jpg', photoPath: '/uploaded/20270101/a.jpg', accuracy: -1, photoType: 'BILL', guid: 'g' },
  ]);
  // Only sale 1 is newly marked. Sale 2 no longer is what was sent, and the added sale was never
  // sent, so both remain to be sent.
  expect(await marked()).toEqual([[1, 3], 1, 1]);
  expect(alertToast).toHaveBeenCalledWith('Gửi dữ liệu thành công');
  expect([success, failure].map((heard) => heard.mock.calls.length)).toEqual([1, 0]);
});

test('the sales of a day are sent without photos and without empty members', async () => {
  const sales = await sell();
  await uploadSelloutWFH(sales.slice(0, 1), visit);
  // The details are compared as text, so the order of the members counts too. Price 0 stays in,
  // because 0 is a value and not an empty member.
  const detail = { ProductId: 1, ProductCode: 'TV', Quantity: 1, Price: 0, CustName: 'An', IMEI1: 'S1', ShopId: 5 };
  expect(sent).toEqual([{ SellDate: '2027-01-01', Details: JSON.stringify([detail]) }]);
  expect(await marked()).toEqual([[1, 3], 0, 1]);
});

test.each([
  ['uploadSelloutData', uploadSelloutData, 'Chưa gửi được dữ liệu'],
  ['uploadSelloutWFH', uploadSelloutWFH, 'Chưa gửi được dữ liệu SS'],
])('%s shows an error if the server refuses or does not answer', async (_, upload, text) => {
  const sales = await sell();
  const [success, failure] = [jest.fn(), jest.fn()];
  // The first attempt is refused and the second gets no answer. Both must end alike: `failure` is
  // called, the fixed text is shown instead of the server's 'Quá hạn', and nothing is marked.
  answer.mockResolvedValueOnce({ status: 400, messeger: 'Quá hạn' }).mockRejectedValueOnce(new Error('offline'));
  for (const _time of [1, 2]) await upload(sales, visit, success, failure);
  expect([success, failure, alertToast].map((heard) => jest.mocked(heard).mock.calls.length)).toEqual([0, 2, 0]);
  expect(jest.mocked(alertError).mock.calls).toEqual([[text], [text]]);
  expect(await marked()).toEqual([[3], 0, 0]);
});
