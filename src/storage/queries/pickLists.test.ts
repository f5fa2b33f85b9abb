/*
 * Checks the lists that screens offer for picking, and what a visit noted of the market, against a
 * fake database that is rebuilt before each test. The product lists share one small catalogue and
 * run through tables of function name, filters and expected result. Tests for brands, tracked
 * brands and the survey insert their own rows. One test loads the modules again under other
 * editions, because that choice is fixed when they load.
 */
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '../database';
import { competitor, market, masterList, posm, products, promotion, trackingCompetitor } from '../tables';
import * as brands from './brands';
import * as earlier from './earlier';
import { MarketGetList, MarketUpload, PromotionGetList } from './marketRows';
import { getPOSM } from './posm';
import * as levels from './productLevels';
import * as lists from './productLists';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  // Erasing comes first, so that UpGradeDB builds the tables anew and no test sees the rows of an
  // earlier one.
  eraseDatabases();
  await UpGradeDB();
});

const pickLists = { ...lists, ...levels, ...earlier };
const own = _competitorId;
const all = '-- Tất cả --';
/**
 * Names and ids follow from the category: 2 gives subCatId 20, category C2, categoryName Ngành 2
 * and subCategory S2. `more` comes last, so it overrides them.
 */
const product = (productId: number, type: number, division: string, categoryId: number, more?: object) => ({
  productId,
  productName: `Tivi ${productId}`,
  productCode: `P${productId}`,
  type,
  division,
  marketName: `M-${division}`,
  categoryId,
  category: `C${categoryId}`,
  categoryName: `Ngành ${categoryId}`,
  subCatId: categoryId * 10,
  subCategory: `S${categoryId}`,
  ...more,
});
/**
 * Product 2 has a lower category than product 1, so sorting by category shows against the order of
 * ids. Product 4 has no name and product 5 is a pseudo-product by its code OOS; lists that leave
 * such rows out must miss them.
 */
const catalogue = [
  product(1, own, 'Own', 2),
  product(2, own, 'Own', 1),
  product(3, 900, 'Other', 1, { subCatId: 11, subCategory: 'S11' }),
  product(4, 109, 'Fixed', 3, { productName: null }),
  product(5, own, 'Own', 4, { productCode: 'OOS' }),
];

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);

// The placeholder for all works differently by function: getItemsProduct with three of them
// returns only the own brand, 2 and 1, whereas getProductDisplayReport drops the market filter and
// lets the search alone find 2. Searches ignore case, so TIVI 3 matches Tivi 3.
test.each<[keyof typeof pickLists, unknown[], number[]]>([
  ['getAllProduct', [], [2, 1, 3]],
  ['getAllProductList', [''], [1, 2, 3, 4]],
  ['getAllProductList', ['TIVI 3'], [3]],
  ['getProductList', [], [4]],
  ['getItemsProduct', ['', null, ''], [2, 1, 3]],
  ['getItemsProduct', [all, all, all], [2, 1]],
  ['getItemsProduct', ['Other', 'C1', 'S11'], [3]],
  ['getItemsProduct', ['Other', 'C1', 'S1'], []],
  ['getItemsProductZeph', [all, 'C1', ''], [2, 3]],
  ['getProductDisplay', ['M-Other'], [3]],
  ['getProductDisplayReport', [all, 'p2'], [2]],
])('%s of %j', async (name, filter, found) => {
  await Insert(products, catalogue);
  const list = pickLists[name] as (...filter: unknown[]) => ReturnType<typeof earlier.getAllProduct>;
  expect(ids(await list(...filter))).toEqual(found);
});

// The categoryName tells which column was read: C1 comes from `category`, Ngành 1 from
// `categoryName`.
test('lists by market show the market names of brands', async () => {
  await Insert(products, catalogue);
  const first = { division: 'M-Own', productId: 2 };
  expect((await lists.getItemsProductZeph(null, null, null))[0]).toMatchObject({ ...first, categoryName: 'C1' });
  expect((await earlier.getProductDisplay(''))[0]).toMatchObject({ ...first, categoryName: 'C1' });
  expect((await earlier.getProductDisplayReport('', ''))[0]).toMatchObject({ ...first, categoryName: 'Ngành 1' });
  expect((await lists.getItemsProduct('', '', ''))[0]).toMatchObject({ division: 'Own', marketName: 'M-Own' });
});

const pair = (id: unknown, name: unknown) => ({ id, name });

// Here the placeholder finds no categories or subcategories at all. getListCategory includes Ngành
// 4, although only the pseudo-product 5 belongs to it.
test.each<[keyof typeof pickLists, unknown[], unknown[]]>([
  ['getCompetitorProduct', [], [pair(own, 'Own'), pair(109, 'Fixed'), pair(900, 'Other')]],
  ['getCompetitorProductBy', [900], [{ ...pair(900, 'Other'), itemName: 'Other' }]],
  ['getCategoryProduct', [''], [pair(1, 'C1'), pair(2, 'C2'), pair(3, 'C3')]],
  ['getCategoryProduct', ['Other'], [pair(1, 'C1')]],
  ['getCategoryProduct', [all], []],
  ['getCategoryProduct', [null], []],
  ['getCategoryProductZeph', ['M-Other'], [pair(1, 'C1')]],
  ['getSubCatProduct', ['', 'C1'], [pair(10, 'S1'), pair(11, 'S11')]],
  ['getSubCatProduct', ['Own', 'C1'], [pair(10, 'S1')]],
  ['getSubCatProduct', ['Own', all], []],
  ['getSubCatProductZeph', ['M-Other', 'C1'], [pair(11, 'S11')]],
  ['getSubCatByCateId', ['', 2], [pair(20, 'S2')]],
  ['getCategoryPro', [900], [{ label: 'Ngành 1', value: 1 }]],
  ['getSubCategoriesList', [], [pair(30, 'S3')]],
  ['getListCategory', [], ['Tất cả', 'Ngành 2', 'Ngành 1', 'Ngành 4']],
])('%s of %j', async (name, chosen, found) => {
  await Insert(products, catalogue);
  const list = pickLists[name] as (...chosen: unknown[]) => Promise<unknown[]>;
  expect(await list(...chosen)).toEqual(found);
});

// Given the own brand, the function lists all three brands, while 900 above gave only itself; the
// 1 puts the market name in `name`. The four categories count category 1 once for each of its two
// brands and leave out the pseudo-product's.
test('brands are listed by market on request', async () => {
  await Insert(products, catalogue);
  const found = await levels.getCompetitorProductBy(own, 1);
  expect(found[0]).toEqual({ id: own, name: 'M-Own', itemName: 'Own' });
  expect(found).toHaveLength(3);
  expect(await earlier.getCategoryByProduct()).toHaveLength(4);
});

test.each([
  ['rosk', [], [{ name: 'Other' }]],
  ['zeph', [3], [{ name: 'M-Other' }, { name: 'M-Ten' }]],
])('%s has lists of its own', async (edition, found, brandsFound) => {
  // The edition has to be set before the modules load, hence the isolated `require` calls below.
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_EDITION: edition });
  await jest.isolateModulesAsync(async () => {
    // The fresh registry has its own copy of the database module, so tables and rows are made
    // through that copy.
    const database: typeof import('../database') = require('../database');
    const its = { ...require('./productLists'), ...require('./productLevels') } as typeof pickLists;
    await database.UpGradeDB();
    await database.Insert(products, [product(10, 10, 'Ten', 1), product(3, 5, 'Other', 1)]);
    expect(ids(await its.getItemsProduct('Other', '', ''))).toEqual(found);
    expect(await its.getCompetitorProductBy(5)).toMatchObject(brandsFound);
  });
  // Puts process.env back for the tests that follow.
  jest.restoreAllMocks();
});

// The expected order A, Own, B follows sortList 1, 2, 3; neither the order of insertion nor that
// of the ids would give it.
test('brands in the order of the server', async () => {
  await Insert(competitor, [
    { competitorId: 900, competitorName: 'B', sortList: 3 },
    { competitorId: own, competitorName: 'Own', sortList: 2 },
    { competitorId: 901, competitorName: 'A', sortList: 1 },
  ]);
  const found = [earlier.getCompetitors, brands.getLstCompetitors, brands.getLstCompetitorsRavenel].map(async (list) =>
    (await list()).map(({ name }) => name),
  );
  expect(await Promise.all(found)).toEqual([['Own'], ['A', 'B'], ['A', 'Own', 'B']]);
});

test('categories and lines of the tracked brands', async () => {
  const entry = (competitorId: number, categoryId: number, orderBy: number) => ({
    competitorId,
    competitorName: `B${competitorId}`,
    categoryId,
    categoryName: `C${categoryId}`,
    orderBy,
  });
  // The repeated row must not give a second line, and category 300 must appear once although two
  // brands are tracked in it.
  await Insert(trackingCompetitor, [entry(1, 300, 2), entry(2, 300, 1), entry(1, 200, 3), entry(1, 200, 3)]);
  expect(await brands.getCategory()).toMatchObject([pair(200, 'C200'), { ...pair(300, 'C300'), division: 'B1' }]);
  expect(await brands.GetCometitorTracking()).toEqual([
    { ...pair(2, 'B2'), categoryId: 300, isAdd: 1 },
    { ...pair(1, 'B1'), categoryId: 300, isAdd: 1 },
    { ...pair(1, 'B1'), categoryId: 200, isAdd: 1 },
  ]);
});

test('the survey, level by level', async () => {
  const item = (groupId: number, Ref_Id: number, refId: number) => ({
    ListCode: 'CTSS',
    groupId,
    groupName: `G${groupId}`,
    Ref_Id,
    ref_Name: `Q${Ref_Id}`,
    refId,
    refName: `I${refId}`,
  });
  // Each row pairs a question (Ref_Id) with an item (refId). Group 1 holds the items 5, 5 and 6,
  // which must fold into 5 and 6. The Audit row belongs to another list and must not show up.
  await Insert(masterList, [item(1, 2, 5), item(1, 1, 5), item(1, 1, 6), item(2, 3, 7), { ListCode: 'Audit' }]);
  expect(await earlier.getGroupSurveyCTSS()).toEqual([pair(1, 'G1'), pair(2, 'G2')]);
  expect(await earlier.getSurveyCTSS(1)).toEqual([pair(5, 'I5'), pair(6, 'I6')]);
  expect(await earlier.getSurveyCTSS(0)).toHaveLength(3);
  expect(await earlier.getQuestionSurveyCTSS('G1')).toEqual([pair(2, 'Q2'), pair(1, 'Q1')]);
  expect((await earlier.getItemsSurveyCTSS('G1')).map(({ ref_Id, refId }) => [ref_Id, refId])).toEqual([
    [1, 5],
    [1, 6],
    [2, 5],
  ]);
});

test('the earlier answers of a store come from the server, and are null after a failure', async () => {
  const fetched = jest.fn();
  globalThis.fetch = fetched;
  // The second body is not JSON, so the request fails and its `failure` value makes the result
  // null.
  fetched.mockResolvedValueOnce(new Response('[{"groupId":1}]')).mockResolvedValueOnce(new Response('<html>'));
  expect(await earlier.GetCTSSHistory('history/survey', 20270101, 5)).toEqual([{ groupId: 1 }]);
  expect(fetched.mock.calls[0][1].headers).toMatchObject({ shopid: '5', auditdate: '20270101' });
  expect(await earlier.GetCTSSHistory('history/survey', 20270101, 5)).toBeNull();
});

test('kinds of material, promotions and market issues', async () => {
  await Insert(posm, [
    { id: 1, itemName: 'Kệ 50%' },
    { id: 2, itemName: 'Wobbler' },
  ]);
  // The percent sign is looked for as a character; as a wildcard it would find both kinds.
  expect([await getPOSM(''), await getPOSM('%')]).toMatchObject([[{ id: 1 }, { id: 2 }], [pair(1, 'Kệ 50%')]]);
  await Insert(promotion, [{ workId: 8 }, { workId: 7, guiId: 'g' }]);
  expect(await PromotionGetList({ workId: 7 })).toMatchObject([{ guiId: 'g' }]);
  await Insert(market, [{ workId: 7, upload: 1 }, { workId: 7, content: 'a' }, { workId: 8 }]);
  expect(await MarketGetList({ workId: 7 })).toHaveLength(2);
  expect(await MarketUpload({ workId: 7 })).toMatchObject([{ content: 'a' }]);
});
