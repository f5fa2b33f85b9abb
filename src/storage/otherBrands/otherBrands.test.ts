/*
 * Runs the storage of the other brands' displays from the catalogue and the tracked pairs through
 * entry to sending, with a fake database and a stubbed `fetch`. `answer` decides the server's
 * reply, and `sent` collects the request bodies that the tests compare. Both are reset and the
 * database is rebuilt before each test, with one open task for the report of `visit`. Several
 * tests start the same operation twice at once, because adding the missing rows must not create
 * duplicates.
 */
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { displayCompetitor, products, taskList, trackingCompetitor } from '../tables';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import { hasEntries } from '../visits/reportState';
import * as countSends from './countSends';
import * as counts from './counts';
import * as earlier from './earlier';
import * as lists from './lists';
import * as rows from './rows';
import { insertListProduct } from './seeds';
import { uploadDisplayCompetitor } from './sends';

jest.mock('@/core/overlay/toasts');

type OtherBrand = rows.OtherBrand;

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const own = _competitorId;

const answer = jest.fn();
let sent: Record<string, string>[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent = [];
  // `clearAllMocks` keeps implementations, so `mockReset` is needed to drop the replies that an
  // earlier test has set.
  answer.mockReset().mockResolvedValue({ statusId: 200, status: 200, messager: 'Đã gửi báo cáo' });
  // The body is recorded before `answer` runs, so a test can change rows in `answer` while the
  // send is under way. Requests without a body are not recorded.
  globalThis.fetch = async (_, options) => {
    if (options?.body) sent.push(JSON.parse(String(options.body)));
    return new Response(JSON.stringify(await answer()));
  };
});

test.each<Keystrokes>([
  [
    'insertCompetitorResult',
    (quantity) => counts.insertCompetitorResult({ workId: 7, divisionId: 2, quantity }),
    'displayCompetitor.quantity',
  ],
  [
    'insertCompetitorByCateResult',
    (quantity) => counts.insertCompetitorByCateResult({ workId: 7, divisionId: 2, categoryId: 1, quantity }),
    'displayCompetitor.quantity',
  ],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  // A single value also means a single row: the saves that follow the first must not insert
  // another.
  expect(await typeFast(operation)).toEqual(['19']);
});

/**
 * Makes a row of the category level unless `more` fills a finer column or empties the category.
 */
const brand = (divisionId: number, more?: object) => ({ workId: 7, divisionId, categoryId: 1, ...more });
const sentBrands = async () =>
  (await query('SELECT divisionId FROM displayCompetitor WHERE upload = 1')).map(({ divisionId }) => divisionId);

test('an accepted send marks the displays of other brands as sent, except one that was changed meanwhile', async () => {
  // Brand 3 is sent for its name although its quantity is only the text 'null', and brand 2 for
  // its quantity although it has no name.
  await Insert(displayCompetitor, [
    brand(3, { division: 'C', quantity: 'null', subCatId: 0, subCategory: '' }),
    brand(2, { quantity: 3, subCatId: 8, subCategory: 'Mini' }),
  ]);
  const counted = () => counts.getUploadDisplayCompetitorResult(visit, 'subCategory');
  const sending = await counted();
  // Changes the second row, brand 2, from 3 to 5 during the send. The body still carries 3, so
  // marking the row as sent would lose the 5.
  answer.mockImplementationOnce(async () => {
    await rows.updateDisplayCompetitor({ displayCompetitorId: 2, quantity: 5 }, visit);
    return { statusId: 200, messager: 'Đã gửi' };
  });
  expect(await countSends.uploadDisplayCompetitor(sending, visit)).toBe(true);
  expect(sent).toMatchObject([{ shopId: 5, reportDate: 20270101, reportId: 12, jsonPhoto: '[]' }]);
  const none = { categoryName: null, subCategory: null, modelName: null };
  expect(JSON.parse(sent[0]?.jsonData ?? '')).toEqual([
    { ...none, divisionId: 3, categoryId: 1, subCatId: null, quantity: null },
    { ...none, divisionId: 2, categoryId: 1, subCatId: 8, subCategory: 'Mini', quantity: 3 },
  ]);
  expect(await sentBrands()).toEqual([3]);
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi');
  const ok = jest.fn();
  // Reads the rows again, so this send includes the 5 and brand 2 is marked as well.
  await countSends.uploadDataDisplayCompe(await counted(), visit, ok);
  expect([await sentBrands(), ok.mock.calls.length]).toEqual([[3, 2], 1]);
});

test('a refusal is shown as an error and marks nothing as sent', async () => {
  await Insert(displayCompetitor, [brand(3, { quantity: 1 })]);
  const rows = await counts.getUploadDisplayCompetitorResult(visit, 'category');
  answer.mockResolvedValue({ statusId: 400, messager: 'Quá hạn' });
  const [ok, fail] = [jest.fn(), jest.fn()];
  await countSends.uploadDataDisplayCompe(rows, visit, ok, fail);
  expect(await countSends.uploadDisplayCompetitor(rows, visit)).toBe(false);
  // Only the first of the two sends was given callbacks, so `fail` is heard once while the error
  // toast appears for both.
  expect([ok, fail, ToastSuccess].map((heard) => jest.mocked(heard).mock.calls.length)).toEqual([0, 1, 0]);
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Quá hạn'], ['Quá hạn']]);
  expect(await sentBrands()).toEqual([]);
});

/**
 * `orderBy` runs against the ids, so that the order Own, C, B shows which column sorts.
 */
const pairs = [
  { competitorId: 2, competitorName: 'B', categoryId: 1, categoryName: 'Tivi', orderBy: 2 },
  { competitorId: 3, competitorName: 'C', categoryId: 1, categoryName: 'Tivi', orderBy: 1 },
  { competitorId: own, competitorName: 'Own', categoryId: 1, categoryName: 'Tivi', orderBy: 0 },
];

test('a visit has the tracked pairs once, in their order', async () => {
  await Insert(trackingCompetitor, pairs);
  // Both calls find an empty visit at the same time, yet the pairs may be added only once.
  const first = await Promise.all([1, 2].map(() => rows.dataDisplayCompetitorByTracking(visit)));
  expect(first.map((shown) => shown.map(({ competitorName }) => competitorName))).toEqual([
    ['Own', 'C', 'B'],
    ['Own', 'C', 'B'],
  ]);
  await earlier.insertDisplayCompetitor({ workId: 7, competitorId: 2, categoryId: 1, quantity: 0 });
  // A quantity of 0 is an entered value, so the filter keeps it.
  expect(await rows.getDataDisplayCompetitorResult(visit, true)).toMatchObject([{ competitorName: 'B', quantity: 0 }]);
  expect(await rows.getListByCompetitor(visit)).toMatchObject([
    { division: 'B', quantity: 0, workId: 7 },
    { division: 'C', quantity: null },
  ]);
  // Visit 8 has no rows, but the pairs come from the tracking table, so both brands are listed
  // with empty columns. The own brand is left out.
  expect(await rows.getListByCompetitor({ workId: 8 })).toMatchObject([{ workId: null, upload: null }, {}]);
});

const model = (productCode: string | null, type: number, subCatId: number, report = 1) => ({
  productCode,
  productName: productCode,
  type,
  division: `H${type}`,
  categoryId: 1,
  categoryName: 'Tivi',
  subCatId,
  report,
});
/**
 * Only A and B are offered as models: C has `report` 0, one product has no code, O belongs to the
 * own brand, and the code OOS is left out too.
 */
const catalogue = [
  model('A', 2, 11),
  model('B', 3, 11),
  model('C', 3, 12, 0),
  model('OOS', 2, 13),
  model(null, 2, 14),
  model('O', own, 11),
];
const modelsOf = async () => (await rows.getListCompetitorProduct(visit)).map(({ modelName }) => modelName);

test('models come from the last visit of the store and from the catalogue, each once', async () => {
  await Insert(products, catalogue);
  const last = {
    competitorId: 9,
    category: 'Tivi',
    categoryId: 1,
    subCateId: 5,
    hDisplay: 4,
    hPrice: 9,
    productId: 77,
  };
  // The server names model B under brand 9, while the catalogue has it under brand 3. The list
  // below keeps only the server's row, with its counts.
  answer.mockResolvedValue({ statusId: 200, data: [{ ...last, hModelName: 'B' }] });
  await Promise.all([insertListProduct(visit), insertListProduct(visit)]);
  expect(await rows.getListCompetitorProduct(visit)).toMatchObject([
    { divisionId: 2, modelName: 'A', isAddProduct: 0, upload: 0, quantity: null, workDate: 20270101 },
    { divisionId: 9, modelName: 'B', isAddProduct: 77, subCatId: 5, quantity: 4, priceValue: 9, categoryName: 'Tivi' },
  ]);
  await Insert(products, [model('D', 2, 11)]);
  // D is added last but stands before B, because the list is sorted by brand first and D belongs
  // to brand 2.
  expect(await modelsOf()).toEqual(['A', 'D', 'B']);
});

test('when the models of the last visit can not be loaded, those of the catalogue are listed', async () => {
  await Insert(products, catalogue);
  // The failed request must not stop the rows of the catalogue from being added.
  answer.mockRejectedValue(new Error('offline'));
  expect(await modelsOf()).toEqual(['A', 'B']);
});

test('a new sub-category gets all its brands, but a brand that is new in a known one stays out', async () => {
  await Insert(products, catalogue);
  const subCategories = async () =>
    (await rows.getListByCompetitorMD(visit)).map(({ division, subCatId }) => [division, subCatId]);
  const first = [
    ['H2', 11],
    ['H3', 11],
    ['H3', 12],
  ];
  expect(await subCategories()).toEqual(first);
  // Brand 4 comes in two sub-categories: 11 is already in the visit, so it stays out there, while
  // 15 is new and brings it in.
  await Insert(products, [model('N', 4, 11), model('N', 4, 15)]);
  expect(await subCategories()).toEqual([...first, ['H4', 15]]);
});

test('a model is added once for each brand and category', async () => {
  const added = { workId: 7, divisionId: 2, categoryId: 1, modelName: 'X', isAddProduct: 1 };
  const add = (more?: object) => rows.addItemDisplayCompetitor([{ ...added, ...more }]);
  // The second call repeats visit, model, brand and category, so it returns false even though the
  // first is still running. Another category or another visit makes a new key.
  expect(await Promise.all([add(), add(), add({ categoryId: 2 }), add({ workId: 8 })])).toEqual([
    true,
    false,
    true,
    true,
  ]);
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Sản phẩm này đã tồn tại!']]);
  // The first row is the one of category 1, so after the deletion only that of category 2 remains
  // in the visit.
  const [first] = await earlier.getCompetitorReportResult(visit);
  await rows.deleteItemDisplayCompetitor(visit, first as OtherBrand);
  expect(await earlier.getCompetitorReportResult(visit)).toMatchObject([{ categoryId: 2 }]);
});

test('an emptied number is saved as 0, and the entries can be cleared', async () => {
  // Brand 2 has -1, which counts as not entered, so the list below holds only brand 1.
  await Insert(displayCompetitor, [brand(1, { netValue: 5, upload: 1 }), brand(2, { quantity: -1 })]);
  const change = (row: object) => rows.updateItemCompetitor({ displayCompetitorId: 1, ...row }, visit);
  // An empty text becomes 0 but 'null' becomes null, and `netValue`, which is not passed, keeps
  // its 5. The change also sets `upload` back to 0, so the row is due again.
  await change({ quantity: '', priceValue: 0, fsmValue: 'null' });
  expect(await rows.getDisplayCompetitorUpload(7)).toMatchObject([
    { quantity: 0, priceValue: 0, fsmValue: null, netValue: 5, upload: 0 },
  ]);
  await rows.clearAllDataCompetitor(visit);
  expect(await rows.getDisplayCompetitorUpload(7)).toEqual([]);
});

test('a report without counts of its own gets those of the first level that has some', async () => {
  // Model, sub-category, brand and category are inserted in the reverse of the order in which they
  // are searched. Each round therefore adds a level that wins over the earlier ones, and its index
  // is the quantity expected. Brand 2 has no quantity and is not returned.
  const levels = [{ modelName: 'A' }, { subCatId: 5 }, { categoryId: null }, {}];
  for (const [index, level] of levels.entries()) {
    await Insert(displayCompetitor, [brand(1, { ...level, quantity: index }), brand(2, level)]);
    expect(await rows.getCountedCompetitors(7)).toMatchObject([{ divisionId: 1, quantity: index }]);
  }
});

test('the lists contain only the brands that each report needs', async () => {
  await Insert(products, catalogue);
  expect(await lists.getCompetiorByTracking()).toEqual([{ value: own, name: `H${own}`, orderBy: 0 }]);
  // Brand 2 is not the own brand, so the id does not narrow the list and all brands come back.
  expect((await lists.getCompetitorByModel(2)).map(({ id }) => id)).toEqual([own, 2, 3]);
  expect((await lists.getCompetitorByModel(own)).map(({ id }) => id)).toEqual([own]);
  expect(await lists.getTabCompetitorReport()).toEqual([
    { divisionId: 2, division: 'H2' },
    { divisionId: 3, division: 'H3' },
  ]);
});

// The second reply also has status 200 and calls `ok`, but its text does not count as final, so no
// row is marked.
test.each([
  ['Đã gửi báo cáo', 200, ['ok', 2]],
  ['Đã nhận', 200, ['ok', 0]],
  ['Quá hạn', 400, ['fail', 0]],
])('after the reply "%s" the rows are only marked as sent if it is final', async (messeger, status, expected) => {
  await Insert(displayCompetitor, [brand(1, { quantity: 3 }), brand(2)]);
  answer.mockResolvedValue({ status, messeger });
  const heard: unknown[] = [];
  const [ok, fail] = ['ok', 'fail'].map((name) => (text: string) => heard.push(name, text));
  // This sender comes from './sends'. The one of the same name in './countSends' takes no photos
  // or callbacks.
  await uploadDisplayCompetitor(await rows.getDisplayCompetitorUpload(7), [], visit, ok as never, fail as never);
  // Brand 2 has no quantity and is not sent, yet a final reply marks its row too, hence the 2 in
  // the table above.
  expect(JSON.parse(sent[0]?.Details ?? '')).toEqual([
    { divisionId: 1, categoryId: 1, quantity: 3, displayComment: null },
  ]);
  expect(heard).toEqual([expected[0], messeger]);
  expect(await sentBrands()).toHaveLength(expected[1] as number);
  // The task stays open even after the final reply.
  expect(await query('SELECT taskDone FROM taskList')).toEqual([{ taskDone: 0 }]);
  // A part that is not finished opens the report again, because the own brand's part may have closed it.
  expect(await hasEntries(visit)).toBe(expected[1] === 0);
});
