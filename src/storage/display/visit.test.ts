import { _competitorId, _competitorName } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import * as tables from '../tables';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import * as brandSwitch from './brandSwitch';
import { DisplayContext } from './DisplayContext';
import * as earlier from './earlier';
import * as models from './models';
import * as own from './products';
import * as situations from './situations';
import * as survey from './survey';

jest.mock('@/core/overlay/toasts');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const product = (
  productId: number,
  type: number,
  categoryId: number,
  subCatId: number,
  productCode = `P${productId}`,
) => ({
  productId,
  productCode,
  productName: `Tivi ${productId}`,
  type,
  division: type === _competitorId ? _competitorName : 'Khác',
  categoryId,
  category: `C${categoryId}`,
  categoryName: `Ngành ${categoryId}`,
  subCatId,
  subCategory: `S${subCatId}`,
});

const answer = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(tables.products, [
    product(1, _competitorId, 2, 21),
    product(2, _competitorId, 1, 12),
    product(3, _competitorId, 1, 11),
    product(4, 99, 1, 11),
    product(5, 99, 3, 31),
    product(8, _competitorId, 1, 11, ''),
    product(9, _competitorId, 1, 11, 'NOSELL'),
  ]);
  await Insert(tables.displayHistory, [
    { shopId: 5, productId: 3, quanityStock: 4, rrp: 9000, display: 2, quanitySuggest: 1 },
    { shopId: 5, productId: 1, rrp: 0 },
    { shopId: 6, productId: 2, quanityStock: 8 },
  ]);
  answer.mockReset().mockResolvedValue({ statusId: 200, messager: 'Đã gửi' });
  globalThis.fetch = async () => new Response(JSON.stringify(await answer()));
});

const ids = (rows: { productId: number | null }[]) => rows.map(({ productId }) => productId);
const sent = async (table: string) =>
  (await query(`SELECT rowid AS row FROM ${table} WHERE upload = 1 ORDER BY rowid`)).map(({ row }) => row);

describe('products', () => {
  test('a visit starts from the last display of its store, and gets the rows that it lacks', async () => {
    const [first] = await Promise.all([own.getDisplayProduct(visit), own.getAllDisplayProduct(visit)]);
    expect(ids(first)).toEqual([3, 2, 1]);
    expect(first).toMatchObject([
      { quanity: 4, price: 9000, quanityDisplay: 2, quantitySuggest: 1, displayRef: 'Ngành 1', upload: null },
      { quanity: null, productName: 'Tivi 2', divisionId: _competitorId, division: _competitorName },
      { price: null },
    ]);
    await own.updateItemDisplay({ productId: 3, quanity: null }, visit);
    await query('DELETE FROM display WHERE productId = 1');
    await Insert(tables.products, [product(6, _competitorId, 1, 11)]);
    expect(ids(await own.getAllDisplayProduct(visit))).toEqual([3, 4, 6, 2, 1, 5]);
    expect(await own.getDisplayProduct(visit)).toMatchObject([{ quanity: null, price: 9000 }, {}, {}, {}]);
    expect(ids(await own.getDisplayProduct(visit, 99, '[{"productId":5},{"ProductId":1}]'))).toEqual([5]);
    expect(ids(await own.getDisplayProduct(visit, 99, '[{"code":"P5"}]'))).toEqual([4, 5]);
    // As in an edition without a brand of its own.
    expect(await own.getDisplayProduct(visit, 0)).toEqual([]);
    expect(await own.getlistTabCompetitor(_competitorId)).toMatchObject([{ categoryId: 1 }, { categoryId: 2 }]);
    expect(await own.getlistTabCompetitor(_competitorId, '1')).toHaveLength(4);
  });

  test('each column saves entries by its own rule, and clearing a category leaves the others', async () => {
    await own.getDisplayProduct(visit);
    await query("UPDATE display SET upload = 1, displayComment = 'ghi chú'");
    await own.updateItemDisplay({ productId: 3, quanity: 0, price: 0, quantityStock: '', fsmValue: 'null' }, visit);
    await own.updateItemDisplay(
      { productId: 3, productComment: '', displayArea: '', quantitySuggest: undefined },
      visit,
    );
    await own.uploadDisplayPOP(31, 'tagPOPId', visit);
    await Insert(tables.masterList, [{ ListCode: 'TAG', Id: 31, isColor: 'red', groupId: 1 }]);
    const [row] = await own.getDisplayProduct(visit);
    expect(row).toMatchObject({ quanity: 0, price: null, quantityStock: null, fsmValue: null, quantitySuggest: null });
    expect(row).toMatchObject({ productComment: '', displayArea: null, displayComment: 'ghi chú', upload: 0 });
    expect(row).toMatchObject({ popColor: 'red', displayColor: null });
    expect(await own.getListTagPOP()).toMatchObject({ POP: [{ id: 31 }], Display: [] });
    expect((await earlier.getCateSubmit(visit)).map(({ categoryId }) => categoryId)).toEqual([1]);
    expect(await earlier.checkPhotoByProduct(visit)).toEqual([]);
    await own.clearAllDataDisplay(visit, 2);
    expect((await earlier.getCateSubmit(visit)).map(({ categoryId }) => categoryId)).toEqual([1]);
    await own.clearAllDataDisplay(visit, 0);
    expect(await earlier.getCateSubmit(visit)).toEqual([]);
  });

  test('categories in which no brand has a value are found, with the number of their photos', async () => {
    await own.getDisplayProduct(visit);
    const photo = { shopId: 5, photoDate: 20270101, reportId: 12 };
    for (const photoType of ['Ngành 1', 'KE_Ngành 2', 'KE_Trong Ngành 3'])
      await InsertPhotosItem({ ...photo, photoType });
    expect(await own.isPhotoNoData(visit, 12)).toEqual([
      { categoryName: 'Ngành 2', division: _competitorName, countPhoto: 1 },
      { categoryName: 'Ngành 3', division: 'Khác', countPhoto: 0 },
    ]);
    await own.updateItemDisplay({ productId: 3, quanity: null, price: null, quantitySuggest: null }, visit);
    await own.updateItemDisplay({ productId: 4, quanity: 1 }, visit);
    expect(await own.isPhotoNoData(visit, 12)).toHaveLength(2);
    expect(await own.isPhotoNoData(visit, 12, _competitorId)).toMatchObject([{ countPhoto: 1 }, { countPhoto: 1 }]);
  });

  test('without a history of the store, the quantities stay as they are', async () => {
    await own.getDisplayProduct(visit);
    const quantities = async () => (await own.getDisplayProduct(visit)).map(({ quanity }) => quanity);
    await earlier.updateDisplayByHistory(visit);
    expect(await quantities()).toEqual([4, null, null]);
    await Insert(tables.historyDisplay, [{ shopId: 5, productId: 1, hDisplay: 6, hPrice: 5000 }]);
    await earlier.updateDisplayByHistory(visit);
    expect(await quantities()).toEqual([null, null, 6]);
  });
});

describe('own or other brands', () => {
  test('the name of the brand decides which rows are listed', async () => {
    await Insert(tables.trackingCompetitor, [{ competitorId: 99, competitorName: 'Khác', categoryId: 1 }]);
    const [first] = await brandSwitch.dataDisplayResult(visit, _competitorName, true);
    expect(first).toMatchObject({ productId: 3, price: '9000' });
    for (const name of [null, 'Đối thủ']) {
      expect(await brandSwitch.dataDisplayResult(visit, name)).toMatchObject([{ competitorName: 'Khác' }]);
    }
    expect(await earlier.clearDisplayData(visit, null)).toHaveLength(1);
    expect(await earlier.clearDisplayData(visit, '')).toHaveLength(3);
    expect(await brandSwitch.dataDisplayResult(visit, _competitorName, true)).toMatchObject([
      { quanity: null, price: null, quanityDisplay: 2 },
    ]);
  });

  test('a suggested quantity is saved in both of its columns, and a note in its category', async () => {
    await own.getDisplayProduct(visit);
    const typed = { workId: 7, productId: 3 };
    await earlier.insertDisplayDravo({ ...typed, quanity: 'null', price: 'null', quantitySuggest: 5 });
    await earlier.insertDisplay({ ...typed, quanity: 3, price: 'null' });
    await query('UPDATE display SET upload = 1');
    expect(await earlier.getDisplayDVUpload(7)).toMatchObject([
      { quanity: 3, price: null, quanityDisplay: null, quantitySuggest: 5, quanitySuggest: 5 },
    ]);
    await brandSwitch.insertNoteDisplay({ workId: 7, categoryId: 1, displayComment: 'ok' }, 'display');
    const note = (categoryId: number) => earlier.getDisplayComment(7, categoryId, 'display');
    expect([await note(1), await note(2)]).toEqual(['ok', null]);
    expect(await earlier.getSubCatProduct('Khác', 'C1')).toEqual([
      { id: 0, name: '-- Tất cả --' },
      { id: 11, name: 'S11' },
    ]);
    expect((await brandSwitch.displayTabData(visit)).map(({ tabId }) => tabId)).toEqual([1, 2, 3]);
  });
});

describe('targets', () => {
  test('a visit has the targets of its store and added products, and all of them are sent', async () => {
    await Insert(
      tables.displayTarget,
      [1, 3].map((productId) => ({ shopId: 5, productId })),
    );
    // The form finds the products of a tab by `categoryName`.
    await query('UPDATE products SET category = NULL');
    expect(await DisplayContext.DisplayGroup(visit)).toMatchObject([{ totalRow: 1 }, { totalRow: 1, countInput: 0 }]);
    const more = await DisplayContext.GetProductMore(visit);
    expect(ids(more)).toEqual([2, 4, 5, 8]);
    const [chosen] = more.map((row) => ({ ...row, addMore: true }));
    if (chosen) await Promise.all([DisplayContext.AddMore([chosen]), DisplayContext.AddMore([chosen])]);
    const rows = await DisplayContext.DisplayTargetGetList(visit);
    expect(rows).toMatchObject([{ productId: 3 }, { productId: 2, addMore: 1 }, { productId: 1 }]);
    await DisplayContext.removeAdd({ id: rows[1]?.id ?? 0 });
    await DisplayContext.DTUpdateItem({ id: rows[0]?.id ?? 0, displayValue: 0, popValue: 1 });
    expect(await DisplayContext.taskDone(visit)).toMatchObject([{ countInput: 1, totalRow: 1 }, { countInput: 0 }]);
    const callback = jest.fn();
    for (const _ of [1, 2]) await DisplayContext.displayUpload(visit, callback);
    expect(callback.mock.calls.map(([{ statusId }]) => statusId)).toEqual([200, 500]);
    expect(await sent('displayByShop')).toHaveLength(2);
  });
});

describe('situations', () => {
  const situation = { shopId: 5, workId: 7, reportDate: 20270101, displayItemName: null, note: null, upload: 0 };

  test('a situation is saved once, with its photos, and a change that fails is reported', async () => {
    const row = { ...situation, guiId: 'g', issueDisplay: 'Kệ hỏng' };
    expect(await Promise.all([1, 2].map(() => situations.insertDisplaySituation(row)))).toEqual([true, true]);
    const [kept, ...more] = await situations.getDataDisplaySituation(visit);
    expect([kept?.issueDisplay, more]).toEqual(['Kệ hỏng', []]);
    for (const photoType of ['DISPLAY_REPORT_g', 'DISPLAY_PRODUCT_x']) await InsertPhotosItem({ photoType, guid: 'g' });
    expect(await earlier.getPhotoDisplaySituation(visit)).toMatchObject([{ photoType: 'DISPLAY_REPORT_g' }]);
    await query('ALTER TABLE surveyDisplayItem DROP COLUMN note');
    expect(await situations.updateDisplaySituation({ ...row, id: 1 })).toBe(false);
  });

  test('deleting a situation deletes only its own photos', async () => {
    for (const guiId of ['a', 'b']) {
      await situations.insertDisplaySituation({ ...situation, guiId });
      await InsertPhotosItem({ photoType: `DISPLAY_REPORT_${guiId}`, guid: guiId });
    }
    expect(await situations.deleteItemDisplaySituation({ id: 1, guiId: 'a' })).toBe(true);
    expect(await situations.getDataDisplaySituation(visit)).toMatchObject([{ guiId: 'b' }]);
    expect(await query('SELECT guid FROM photos')).toEqual([{ guid: 'b' }]);
  });
});

describe('survey', () => {
  const question = (refId: number, displayId: number, refName: string, more?: object) => ({
    refId,
    displayId,
    refName,
    shopId: 5,
    groupId: displayId,
    kpi1: 1,
    ...more,
  });

  test('each question gets one answer, and a send marks the answers of its programmes', async () => {
    await Insert(tables.auditDisplayItems, [
      question(1, 3, 'B', { target: 1 }),
      question(2, 3, 'A'),
      question(1, 4, 'A'),
      question(5, 3, 'A', { shopId: 6 }),
    ]);
    const answers = async (programmes: string) =>
      (await survey.getDataDisplaySurvey(visit, programmes)).map(({ displayId, itemId }) => [displayId, itemId]);
    expect(await answers('')).toEqual([]);
    expect(await answers('3')).toEqual([
      [3, 2],
      [3, 1],
    ]);
    await Insert(tables.auditDisplayItems, [question(7, 3, 'C', { kpi1: -1, groupId: 9 })]);
    expect(await answers('3,4')).toEqual([
      [3, 2],
      [3, 1],
      [3, 7],
      [4, 1],
    ]);
    expect(await survey.getTabDisplaySurvey(visit, [3, 4])).toMatchObject([{ groupId: 3 }, { groupId: 4 }]);
    const [required] = await earlier.getTargetDisplaySurvey(visit, 3);
    await survey.updateDisplaySurvey({ id: required?.id ?? 0, quanity: 0, posmValue: "d'or" });
    expect(await survey.getDisplaySurveyResult(visit, 3)).toMatchObject([{ posmValue: "d'or" }, {}, {}]);
    await survey.uploadDisplaySurvey(await earlier.getTargetDisplaySurvey(visit, 3), visit);
    expect((await survey.getDisplaySurveyResult(visit, '3,4')).map(({ upload }) => upload)).toEqual([1, 1, 1, 0]);
  });
});

describe('models', () => {
  test('checks read what the page writes, and a send leaves the other reports open', async () => {
    await own.getDisplayProduct(visit);
    const [first] = await models.getListDisplayByModel(visit);
    await models.updatePOPDisplayBymodel({ productId: 3, displayValue: 2, priceValue: 9000, posmList: "['a']" }, visit);
    const [typed, ...others] = await models.getListDisplayByModel(visit);
    expect(typed).toEqual({ ...first, displayValue: 2, quanity: 2, priceValue: 9000, price: 9000, posmList: "['a']" });
    expect(others).toHaveLength(4);
    await models.uploadDataDisplayByModel([], visit);
    expect([await sent('posmByShop'), await sent('display')]).toEqual([[1, 2, 3, 4, 5], []]);
    await models.clearAllDataPOSM(visit);
    expect((await models.getListDisplayByModel(visit))[0]).toEqual(first);
  });
});

test.each<Keystrokes>([
  ['updateItemDisplay', (quanity) => own.updateItemDisplay({ productId: 3, quanity }, visit), 'display.quanity'],
  ['insertDisplay', (price) => earlier.insertDisplay({ workId: 7, productId: 3, price }), 'display.price'],
  ['DTUpdateItem', (netValue) => DisplayContext.DTUpdateItem({ id: 1, netValue }), 'displayByShop.netValue'],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  await Insert(tables.display, [{ workId: 7, productId: 3 }]);
  await Insert(tables.displayByShop, [{ workId: 7, productId: 3 }]);
  expect(await typeFast(operation)).toEqual(['19']);
});
