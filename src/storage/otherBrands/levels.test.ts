/*
 * Checks that the reports on other brands keep to their own rows although they share the table
 * `displayCompetitor`. The first tests place single rows in a level and change one level at a
 * time; the last opens several lists in one visit, where each list first adds the rows it lacks.
 * The database is erased and rebuilt before each test, so row ids start at 1 again.
 */
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { displayCompetitor, products, trackingCompetitor } from '../tables';
import * as counts from './counts';
import * as earlier from './earlier';
import type { Level } from './levels';
import * as rows from './rows';

const visit = { workId: 7, shopId: 5, workDate: 20270101 };
const levels: Level[] = ['brand', 'category', 'subCategory', 'model'];

/**
 * The next four rows build on one another, each filling the column of one finer level.
 */
const brand = { workId: 7, divisionId: 2 };
const category = { ...brand, categoryId: 1 };
const subCategory = { ...category, subCatId: 11 };
const model = { ...subCategory, modelName: 'A', isAddProduct: 0 };

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

// An empty text and the text 'null' count as no value, so that row stays in the category level. A
// `subCatId` of 0 does count. A model needs no category, because the finest filled level decides.
test.each<[Level, object]>([
  ['brand', { ...brand, division: 'B', quantity: 1 }],
  ['category', category],
  ['category', { ...category, subCatId: '', modelName: 'null' }],
  ['subCategory', subCategory],
  ['subCategory', { ...category, subCatId: 0 }],
  ['model', model],
  ['model', { ...brand, modelName: 'A' }],
  ['model', { ...subCategory, isAddProduct: 77 }],
])('the level %s includes the row %j', async (level, row) => {
  await Insert(displayCompetitor, [row]);
  // Asks all four levels for the row and notes the level's name per hit, so a row found twice or
  // not at all fails too.
  const found = await Promise.all(levels.map(async (one) => (await rows.rowsOf(one)(visit)).map(() => one)));
  expect(found.flat()).toEqual([level]);
});

const ofPair = { workId: 7, competitorId: 2, categoryId: 1, quantity: 9 };
test.each<[string, Level, () => Promise<unknown>]>([
  ['the count of a brand', 'brand', () => counts.insertCompetitorResult({ ...category, quantity: 9 })],
  ['that of a category', 'category', () => counts.insertCompetitorByCateResult({ ...category, quantity: 9 })],
  ['that of a tracked pair', 'category', () => earlier.insertDisplayCompetitor(ofPair)],
  ['emptying the categories', 'category', () => rows.clearAllDataCompetitor(visit)],
  ['emptying the models', 'model', () => rows.clearAllDataCompetitor(visit, 'model')],
])('%s changes only the level %s of its own visit', async (_, level, change) => {
  // Ids 1 to 4 are the levels of visit 7 in the order of `levels`, and 5 to 8 their copies in
  // visit 8.
  const all = [brand, category, subCategory, model].map((row) => ({ ...row, quantity: 5 }));
  await Insert(displayCompetitor, [...all, ...all.map((row) => ({ ...row, workId: 8 }))]);
  await change();
  // `IS NOT` also finds the quantities that clearing has set to null, which `<>` would skip.
  const changed = await query('SELECT displayCompetitorId AS id FROM displayCompetitor WHERE quantity IS NOT 5');
  // Id 2 gives `levels[1]`, 'category'. A changed row of visit 8 would give undefined and fail.
  expect(changed.map(({ id }) => levels[Number(id) - 1])).toEqual([level]);
});

test('each report gets its rows, even if another report of the visit was opened before', async () => {
  const tracked = [2, 3, _competitorId].map((competitorId) => ({ competitorId, categoryId: 1 }));
  await Insert(trackingCompetitor, tracked);
  const product = { productName: 'A', productCode: 'A', type: 2, categoryId: 1, report: 1 };
  await Insert(products, [
    { ...product, subCatId: 11 },
    { ...product, productCode: 'B', report: 0 },
  ]);
  const last = { competitorId: 2, categoryId: 1, subCateId: 11, hModelName: 'L', hDisplay: 4 };
  globalThis.fetch = async () => new Response(JSON.stringify({ statusId: 200, data: [last] }));

  await counts.insertCompetitorResult({ ...brand, quantity: 1 });
  // The quantity equals the brand's id, so the expected numbers tell whose count was read.
  const count = (divisionId: number) =>
    counts.insertCompetitorByCateResult({ ...category, divisionId, quantity: divisionId });
  await count(2);
  const open = async () => [
    (await rows.getListCompetitorProduct(visit)).map(({ quantity }) => quantity),
    (await rows.getListByCompetitorMD(visit)).map(({ subCatId }) => subCatId),
    (await rows.dataDisplayCompetitorByTracking(visit)).map(({ quantity }) => quantity),
  ];
  const first = await open();
  // The model last had brings its 4 and the catalogue's has no count yet. Sub-category 0 comes
  // from the product without one. Of the tracked pairs only brand 2 was counted; the brand-level
  // count of 1 shows up nowhere.
  expect(first).toEqual([
    [4, null],
    [0, 11],
    [2, null, null],
  ]);
  expect(await open()).toEqual(first);
  await count(_competitorId);
  // The own brand now has a count but is left out, and brand 3 has neither a name nor a count.
  expect(await counts.getUploadDisplayCompetitorResult(visit, 'category')).toMatchObject([{ quantity: 2 }]);
});
