import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { getAllPhotos } from '../photos/photoReads';
import { InsertPhotosItem } from '../photos/photoWrites';
import { display, historyDisplay, products, taskList } from '../tables';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import * as earlier from './earlier';
import * as own from './entries';
import { insertHistory } from './prefill';
import { clearCategoryDisplay, getReportedTabs } from './products';
import { uploadDisplayData } from './uploadDisplayData';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const row = (productId: number, more?: object) => ({ workId: 7, productId, division: 'A', ...more });

const answer = jest.fn();
let sent: Record<string, string>[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent = [];
  answer.mockReset().mockResolvedValue({ statusId: 200, status: 200, messager: 'Đã gửi báo cáo' });
  globalThis.fetch = async (_, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await answer()));
  };
});

const ids = (rows: { productId?: number | null }[]) => rows.map(({ productId }) => productId);
const notes = (values: string) => query(`SELECT productId, ${values} FROM display ORDER BY displayId`);

test.each<Keystrokes>([
  ['insertDisplay', (quanity) => own.insertDisplay(row(1, { quanity })), 'display.quanity'],
  ['insertPrice', (price) => earlier.insertPrice(row(1, { price })), 'display.price'],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  expect(await typeFast(operation)).toEqual(['19']);
});

test('a quantity and a price of one product share its row', async () => {
  await own.insertDisplay(row(1, { quanity: 2, displayComment: 'cũ', displayId: 40, upload: 1 }));
  await earlier.insertPriceOfDisplay(row(1, { price: 9000, quanity: 5, displayComment: '' }));
  expect(await earlier.getDisplayRes(7, 1)).toMatchObject([
    { displayId: 1, quanity: 2, price: 9000, displayComment: 'cũ', upload: 0 },
  ]);
  await own.deleteAllDisplayResult(7);
  expect(await earlier.getDisplayRes(7, 1)).toEqual([]);
});

test('what counts as entered', async () => {
  await Insert(products, [{ productId: 2, productName: 'Tivi', categoryName: 'TV', division: 'B', type: 2 }]);
  await Insert(display, [
    row(1, { quanity: -1, price: 'null' }),
    row(2, { quanity: 0 }),
    row(3, { price: 9000 }),
    row(4, { quanity: 'null', quantityStock: 1 }),
    row(5, { displayComment: 'ghi chú' }),
    row(6, { quanity: '' }),
    { ...row(7), workId: 8, quanity: 1 },
  ]);
  expect(ids(await own.getDisplayUpload(7))).toEqual([2, 6]);
  const entered = await own.getDisplayResult(visit);
  expect(ids(entered)).toEqual([2, 3, 4, 6]);
  expect(entered[0]).toMatchObject({ productName: 'Tivi', categoryName: 'TV', division: 'B', upload: null });
  expect([ids(await own.getDisplayResult(visit, 2)), await own.getDisplayResult(visit, 1)]).toEqual([[2], []]);
  await own.updateMockupDisplay({ ...row(3), mockupValue: 4 });
  expect(ids(await own.getDisplayResult(visit))).toEqual([1, 2, 3, 4, 6]);
});

test('a report on reported categories leaves out the others, but has the mock-ups of the whole brand', async () => {
  const product = (productId: number | null, categoryName: string, report: number) => {
    return { productId, categoryName, report, division: 'A', type: 2, productCode: 'P' };
  };
  const reported = [product(3, 'TV', 1), product(4, 'TV', 1)];
  await Insert(products, [product(null, 'Loa', 0), product(1, 'Loa', 0), product(2, 'TV', 0), ...reported]);
  await Insert(display, [
    row(1, { quanity: 1 }),
    row(2),
    row(3),
    // Entered before the server renamed the brand, and for a product that it has no more.
    row(4, { division: 'cũ', quanity: 1 }),
    row(5, { quanity: 1 }),
  ]);
  await own.updateMockupDisplay({ ...row(1), mockupValue: 4 });
  expect(await getReportedTabs()).toMatchObject([{ division: 'A', categoryName: 'TV' }]);
  expect(await own.getDisplayResult(visit, undefined, true)).toMatchObject([
    { productId: 2, quanity: null, mockupValue: 4 },
    { productId: 4, quanity: 1 },
    { productId: 5, quanity: 1 },
  ]);
});

test('notes and shelves of a brand, a category or a sub-category', async () => {
  await Insert(display, [
    row(1, { displayRef: 'TV', subCategory: 'LED' }),
    row(2, { displayRef: 'TV', subCategory: 'OLED' }),
    row(3, { displayRef: 'Loa' }),
    row(4, { displayRef: 'TV', division: 'B' }),
  ]);
  const brand = { workId: 7, division: 'A' };
  await own.updateNoteDisplayReport({ ...brand, displayRef: null, displayComment: 'hãng' });
  await own.updateNoteDisplayReport({ ...brand, displayRef: 'TV', displayComment: 'ngành' });
  await own.updateNoteDisplayReport({ ...brand, displayComment: 'không ngành nào' });
  await own.updateNoteDisplay({ ...brand, displayRef: 'TV', subCategory: 'OLED', displayComment: 'loại' });
  await own.updateShelveDisplayReport({ ...brand, displayRef: 'TV', quantityShelves: 2 });
  expect((await notes('displayComment, quantityShelves')).map((note) => Object.values(note))).toEqual([
    [1, 'ngành', 2],
    [2, 'loại', 2],
    [3, 'hãng', null],
    [4, null, null],
  ]);
  expect(ids(await earlier.getNoteDisplayReport(7, null, 'A'))).toEqual([1, 2, 3]);
  expect(ids(await earlier.getNoteDisplayReport(7, 'Loa', 'A'))).toEqual([3]);
});

test('all products are listed with the entries of the visit, and the last display is that of the store', async () => {
  const product = { productName: 'Tivi', marketName: 'M', subCatId: 1, price: 5 };
  await Insert(products, [
    { ...product, productId: 1, type: 2, categoryId: 1 },
    { ...product, productId: 2, type: 1, categoryId: 2 },
    { ...product, productId: 3, type: 1, categoryId: 1, productCode: 'NOSELL' },
  ]);
  await Insert(display, [row(1, { price: 9000 }), { ...row(2), workId: 8, price: 8000 }]);
  expect(await earlier.getAllProductDisplayReport(visit)).toMatchObject([
    { productId: 2, division: 'M', workId: null, price: null },
    { productId: 1, division: 'M', workId: 7, price: 9000 },
  ]);
  await Insert(historyDisplay, [{ shopId: 5, productId: 1, hDisplay: 3, hPrice: 9000 }, { shopId: 6 }]);
  expect(await earlier.getDisplayHistory(visit)).toMatchObject([{ productId: 1, hDisplay: 3, hPrice: 9000 }]);
});

async function shown() {
  await Insert(display, [
    row(1, { quanity: '', quanityDisplay: 3, price: 'null', displayComment: 'ok' }),
    row(2, { quanity: 1 }),
    row(3),
  ]);
  const photo = { shopId: 5, photoDate: 20270101, reportId: 12, photoType: '4', photoPath: 'a.jpg', dataUpload: 0 };
  await InsertPhotosItem(photo);
  return [await own.getDisplayResult(visit), await getAllPhotos(12, 5, 20270101)] as const;
}
const marked = async () => [
  ids(await query('SELECT productId FROM display WHERE upload = 1')),
  (await query('SELECT id FROM photos WHERE dataUpload = 1')).length,
  (await query('SELECT shopId FROM taskList WHERE taskDone = 1')).length,
];

test('the last display fills only the products that a visit lacks', async () => {
  await Insert(
    products,
    [1, 2, 3, 4].map((productId) => ({ productId, productName: 'P', productCode: 'P', type: 1 })),
  );
  await Insert(
    historyDisplay,
    [1, 2, 3, 4, 5].map((productId) => ({ shopId: 5, productId, hDisplay: 8 })),
  );
  await Insert(display, [row(1, { price: 9000 }), row(2, { quanity: '' }), row(3, { quanity: 0 })]);
  for (let openings = 0; openings < 2; openings++) await insertHistory(visit);
  expect((await notes('quanity')).map(Object.values)).toEqual([
    [1, null],
    [2, ''],
    [3, 0],
    [4, 8],
  ]);
});

test('clearing a category of one brand leaves its stocks and the other brands', async () => {
  const values = { categoryId: 2, quanity: 1, price: 1, quantityStock: 1 };
  await Insert(display, [row(1, values), row(2, { ...values, division: 'B' }), row(3, { ...values, categoryId: 3 })]);
  await clearCategoryDisplay({ categoryId: 2, division: 'A' }, visit);
  expect((await notes('quanity, price, quantityStock')).map(Object.values)).toEqual([
    [1, null, null, 1],
    [2, 1, 1, 1],
    [3, 1, 1, 1],
  ]);
});

test('displayed products are sent with their photos, and empty rows are marked as sent, too', async () => {
  const [rows, pictures] = await shown();
  answer.mockImplementation(async () => {
    await own.insertDisplay(row(2, { quanity: 5 }));
    return { status: 200, messeger: 'Đã gửi báo cáo' };
  });
  const [ok, fail] = [jest.fn(), jest.fn()];
  await uploadDisplayData(rows, pictures, visit, ok, fail);
  expect(sent).toMatchObject([{ WorkDate: '20270101', ShopId: 5 }]);
  expect(JSON.parse(sent[0]?.Details ?? '')).toEqual([
    { productId: 1, quantity: 3, quanityStock: 0, displayType: null, displayComment: 'ok' },
    { productId: 2, quanityStock: 1, displayType: null },
  ]);
  expect(JSON.parse(sent[0]?.Photos ?? '')).toMatchObject([
    { photoName: 'a.jpg', photoPath: '/uploaded/20270101/a.jpg', accuracy: 0, photoType: '4' },
  ]);
  expect(await marked()).toEqual([[1, 3], 1, 1]);
  expect([ok.mock.calls, fail.mock.calls]).toEqual([[['Đã gửi báo cáo']], []]);
});

test.each([
  ['another text', async () => ({ status: 200, messeger: 'Đã nhận' }), [['Đã nhận']], []],
  ['a refusal', async () => ({ status: 400, messeger: 'Quá hạn' }), [], [['Quá hạn']]],
  ['no network', () => Promise.reject(new Error('offline')), [], [['Error: offline']]],
])('after %s, nothing is marked as sent', async (_, reply, heard, failed) => {
  const [rows, pictures] = await shown();
  answer.mockImplementation(reply);
  const [ok, fail] = [jest.fn(), jest.fn()];
  await uploadDisplayData(rows, pictures, visit, ok, fail);
  expect([ok.mock.calls, fail.mock.calls]).toEqual([heard, failed]);
  expect(await marked()).toEqual([[], 0, 0]);
});
