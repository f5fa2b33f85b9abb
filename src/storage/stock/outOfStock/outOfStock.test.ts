/*
 * Runs the out-of-stock functions of `earlier` against a fresh fake database and a replaced
 * `fetch`. The cases follow a visit: its lines are created from the products and the history,
 * filtered, changed, chosen for upload and sent. Products and history are inserted before each
 * test, because `setDataOOS` builds the lines from them on its first call.
 */
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../../database';
import { oosHistory, products } from '../../tables';
import { typeFast } from '../../visitRows/typeFast';
import { getUploadOOS, setDataOOS, updateOOSItem, uploadOOSData } from './earlier';

jest.mock('@/core/overlay/dialogs');

const visit = { workId: 7, shopId: 5, workDate: 20270101 };
const product = (productId: number, categoryId: number, more?: object) => ({
  productId,
  productCode: `P${productId}`,
  productName: `Tivi ${productId}`,
  type: _competitorId,
  categoryId,
  categoryName: `C${categoryId}`,
  ...more,
});

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  // Products 1, 2 and 3 get lines. Product 4 is of another type, and product 9 has the code 'OOS',
  // which `getUploadOOS` uses to report that nothing is out of stock.
  await Insert(products, [
    product(1, 2),
    product(2, 1),
    product(3, 1, { productName: null }),
    product(4, 1, { type: 900 }),
    product(9, 1, { productCode: 'OOS' }),
  ]);
  // The history is matched on the exact day, so product 1 starts with 1, while the entry of
  // product 2 from the day before is ignored.
  await Insert(oosHistory, [
    { shopId: 5, workDate: 20270101, productId: 1, oos: 1 },
    { shopId: 5, workDate: 20261231, productId: 2, oos: 1 },
  ]);
});

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);

test('a visit gets its lines once', async () => {
  // Two calls at once must not create the lines twice.
  const [first] = await Promise.all([setDataOOS(visit), setDataOOS(visit)]);
  // Sorted by category first: products 2 and 3 are in category 1, product 1 is in category 2.
  expect(first).toMatchObject([{ productId: 2, oos: null }, { productId: 3 }, { productId: 1, oos: 1 }]);
  // A product that arrives after the visit has its lines does not get one.
  await Insert(products, [product(5, 1)]);
  expect(await setDataOOS(visit)).toEqual(first);
});

// Product 3 has no name, so 'p3' finds it by its code and 'TIVI' misses it. With the third value
// true, product 1 remains, as it alone has a state from the history.
test.each<[Parameters<typeof setDataOOS> extends [unknown, ...infer Filter] ? Filter : never, number[]]>([
  [['Tất cả'], [2, 3, 1]],
  [['C1', 'p3'], [3]],
  [['C2', 'p3'], []],
  [
    ['', 'TIVI'],
    [2, 1],
  ],
  [['', '', true], [1]],
  [['C1', '', true], []],
])('the lines are filtered by %j', async (filter, found) => {
  expect(ids(await setDataOOS(visit, ...filter))).toEqual(found);
});

test('after fast keystrokes the last value is saved', async () => {
  const [line] = await setDataOOS(visit);
  // Leaves a single line, so the one value read back belongs to the line being typed.
  await query('DELETE FROM oos WHERE oosId <> ?', [line?.oosId ?? 0]);
  const type = (value: number) => updateOOSItem({ workId: 7, oosId: line?.oosId ?? 0 }, value);
  expect(await typeFast(['updateOOSItem', type, 'oos.oos'])).toEqual(['19']);
});

test('entered lines are sent, or one line that says that nothing is out of stock', async () => {
  const [line] = await setDataOOS(visit);
  // Removes the state that product 1 took from the history; with nothing entered and `oosFull` not
  // set, there is nothing to send.
  await query('UPDATE oos SET oos = NULL');
  expect(await getUploadOOS(visit)).toEqual([]);
  await query('UPDATE oos SET oosFull = 1');
  const none = [{ shopId: 5, workDate: 20270101, productId: 9, oos: 0 }];
  expect(await getUploadOOS(visit)).toEqual(none);
  // Visit 8 has no lines, so no row carries `oosFull` = 1 and the 'OOS' product is not sent for
  // it.
  expect(await getUploadOOS({ ...visit, workId: 8 })).toEqual([]);
  // Entering a state also resets `oosFull` for the visit, so the real line is sent instead of
  // product 9. The 0 counts as entered.
  await updateOOSItem({ workId: 7, oosId: line?.oosId ?? 0 }, 0);
  expect(await getUploadOOS(visit)).toMatchObject([{ productId: 2, oos: 0 }]);
  await query('UPDATE oos SET isUploaded = 1');
  expect(await getUploadOOS(visit)).toEqual([]);
});

const offline = 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát';
// A body that can not be parsed ends like a lost connection, with the endpoint's own failure text.
test.each([
  ['an accepted list', '{"status":200,"messeger":"Đã gửi"}', ['success', 'done'], [['Đã gửi']], []],
  ['a refusal', '{"status":400,"messeger":"Quá hạn"}', ['done'], [], [['Quá hạn']]],
  ['a reply that is no JSON', '<html>', ['done'], [], [[offline]]],
])('the user is told about %s', async (_, reply, heard, notices, errors) => {
  const sent: unknown[] = [];
  globalThis.fetch = async (_address, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(reply);
  };
  const calls: string[] = [];
  const lines = [{ productId: 1, oos: 2 }];
  await uploadOOSData(
    visit,
    lines,
    () => calls.push('success'),
    () => calls.push('done'),
  );
  const day = { ShopId: 5, WorkDate: 20270101 };
  // The day and store appear twice: in the outer body and in each line inside the `oosDetail`
  // text.
  expect(sent).toEqual([{ ...day, oosDetail: JSON.stringify([{ ...day, ProductId: 1, OOS: 2 }]) }]);
  // The order matters too: `success` comes before `done`.
  expect(calls).toEqual(heard);
  expect([alertNotify, alertError].map((shown) => jest.mocked(shown).mock.calls)).toEqual([notices, errors]);
});
