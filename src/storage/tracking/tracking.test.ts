import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { _competitorId } from '@/editions/config';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { taskList, trackingDetail, trackingDetailHistory, trackingDetailResult } from '../tables';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import { getCounts } from './counts';
import * as earlier from './earlier';
import * as entries from './entries';
import * as reads from './items';
import { dataSurveyResult, UploadTrackingDisplay } from './sends';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const item = (id: number, trackingId: number, more?: object) => ({
  id,
  trackingId,
  competitorId: 1,
  categoryId: 1,
  subCatId: 1,
  category: 'Tivi',
  orderBy: id,
  ...more,
});
const items = [
  item(1, 12, { category_viVN: 'TV', competitorId: 2, subCatId: 1, orderBy: 4 }),
  item(2, 12, { competitorId: 1, subCatId: 2, orderBy: 3 }),
  item(3, 12, { competitorId: 1, subCatId: 1, orderBy: 5, textValue: 1 }),
  item(4, 12, { categoryId: 0, orderBy: 9 }),
  item(5, 14, { competitorId: 62 }),
  item(6, 1),
];

/** The server's answer to a report, and the reports that arrived. */
const answer = jest.fn();
let sent: { jsonData?: string; Details?: string }[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  await Insert(trackingDetail, items);
  await Insert(trackingDetailHistory, [
    { shopId: 5, itemId: 1, display: 3, price: 9 },
    { shopId: 6, itemId: 2, display: 8 },
  ]);
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  sent = [];
  answer.mockReset().mockResolvedValue({ statusId: 200, status: 200, messager: 'Đã gửi' });
  globalThis.fetch = async (_, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await answer()));
  };
});

const ids = (rows: { id?: number | null; itemId?: number | null }[]) => rows.map(({ id, itemId }) => id ?? itemId);
const sentItems = async () => ids(await query<reads.Entry>('SELECT itemId FROM trackingDetailResult WHERE upload = 1'));

test('a visit starts from the last entries of its store, once', async () => {
  const first = await reads.getListDataTracking(visit, '12,14');
  expect(ids(first)).toEqual([4, 3, 1, 5, 2]);
  expect(first[2]).toMatchObject({ display: 3, price: 9, upload: null, note: null, textValue: '', isInputText: 0 });
  expect(first[1]).toMatchObject({ display: null, isInputText: 1 });
  await entries.insertTotalTrackingZeph(visit, { id: 3, isInputText: 1 }, 'có');
  await entries.insertTracking(visit, { id: 1 }, null);
  const again = await reads.getListDataTracking(visit, '12,14');
  expect(ids(again)).toEqual(ids(first));
  expect(again.slice(1, 3)).toMatchObject([{ textValue: 'có', display: null }, { display: 'null' }]);
  const names = await query('SELECT category_viVN AS name FROM trackingDetailResult WHERE itemId IN (1, 2)');
  expect(names).toEqual([{ name: 'TV' }, { name: 'Tivi' }]);
});

test.each([
  ['velmar', [4, 2, 1, 3], { competitorId: 1, categoryId: 1, category: 'Tivi', note: 'ghi chú' }],
  ['dv', [4, 3, 2, 1], { competitorId: 1, categoryId: 8, category: 'A', refId: 8, refName: 'A' }],
])('the edition %s sorts and sends items in its own way', async (edition, order, form) => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_EDITION: edition });
  await jest.isolateModulesAsync(async () => {
    const database: typeof import('../database') = require('../database');
    const own = { ...require('./items'), ...require('./sends') } as typeof reads & typeof import('./sends');
    await database.UpGradeDB();
    await database.Insert(trackingDetail, items);
    expect(ids(await own.getListDataTracking(visit, 12))).toEqual(order);
    const entry = { competitorId: 1, categoryId: 1, category_viVN: 'Tivi', refId: 8, refName: 'A' };
    await own.UploadTrackingDisplay(visit, [entry as reads.Entry], 'ghi chú');
  });
  expect(JSON.parse(sent[0]?.jsonData ?? '')).toEqual([form]);
  jest.restoreAllMocks();
});

test('the first row still has the note when the server adds an item before it', async () => {
  await reads.getListDataTracking(visit, 14);
  await entries.updateNoteTracking(visit, 'hết hàng');
  await Insert(trackingDetail, [item(7, 14, { categoryId: 0 })]);
  expect(await reads.getListDataTracking(visit, 14)).toMatchObject([{ id: 7, note: 'hết hàng' }, { id: 5 }]);
});

const typed = items[0] as (typeof items)[0];
test.each<Keystrokes>([
  ['insertTracking', (value) => entries.insertTracking(visit, typed, value), 'trackingDetailResult.display'],
  ['insertTrackingDV', (value) => entries.insertTrackingDV(visit, typed, value), 'trackingDetailResult.display'],
  ['insertTrackingZeph', (value) => earlier.insertTrackingZeph(visit, typed, value), 'trackingDetailResult.display'],
  [
    'insertSurveyResult',
    (value) => earlier.insertSurveyResult(visit, typed, String(value)),
    'trackingDetailResult.textValue',
  ],
  ['insertPriceISZeph', (value) => entries.insertPriceISZeph(visit, typed, value), 'trackingDetailResult.price'],
  [
    'insertTotalTrackingZeph',
    (value) => entries.insertTotalTrackingZeph(visit, typed, value),
    'trackingDetailResult.display',
  ],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  expect(await typeFast(operation)).toEqual(['19']);
});

test('a change leaves the entries of other visits and reports as they are', async () => {
  const other = { workId: 8, shopId: 6 };
  for (const one of [visit, other]) await entries.insertPriceISZeph(one, typed, one.workId);
  await entries.insertTracking(other, item(5, 14), 2);
  await entries.insertTracking(other, typed, 3);
  await earlier.cleatData(8, 12);
  await entries.updateNoteTracking(other, 'hết hàng', [14]);
  expect(await query('SELECT workId, price, display, note FROM trackingDetailResult ORDER BY workId, itemId')).toEqual([
    { workId: 7, price: 7, display: null, note: null },
    { workId: 8, price: 8, display: null, note: null },
    { workId: 8, price: null, display: 2, note: 'hết hàng' },
  ]);
});

test('items and entries are found by visit and tracking', async () => {
  const entry = (itemId: number, trackingId: number, more: object) => ({
    workId: 7,
    shopId: 5,
    itemId,
    trackingId,
    ...more,
  });
  await Insert(trackingDetailResult, [
    entry(5, 14, { display: 1, upload: 1, categoryId: 3 }),
    entry(1, 12, { display: 0, categoryId: 2 }),
    entry(2, 12, { display: 'null' }),
    entry(3, 12, { price: 5, categoryId: 1 }),
    { ...entry(1, 12, { display: 4, upload: 1 }), workId: 8 },
  ]);
  expect(ids(await reads.getAllListTrackRes(visit))).toEqual([5, 1]);
  expect(ids(await earlier.getAllListTrackResZeph(visit, '12,14'))).toEqual([3, 1, 5]);
  expect(ids(await earlier.getAllListTrackUpload(visit, '12,14'))).toEqual([5]);
  expect(ids(await earlier.getAllListTrackUpload(visit, 12))).toEqual([]);
  const shown = await reads.getListItemDisplayROSK(visit, 12);
  expect(shown.map(({ display }) => display)).toEqual([0, 'null', null, null]);
  expect(ids(await reads.getListTrack())).toHaveLength(6);
  expect(ids(await reads.getListTrackZeph(14))).toEqual([5]);
  expect(await earlier.getLstISZeph(14)).toEqual([]);
  expect((await reads.getlistCompetitor()).map(({ idCom }) => idCom)).toEqual([1, 2, 62]);
  expect(await earlier.getListCategoryTracking('12,14')).toEqual([
    { categoryId: 0, category: 'Tivi' },
    { categoryId: 1, category: 'Tivi' },
  ]);
});

test('a send marks its trackings as sent, except for what is typed meanwhile', async () => {
  for (const one of items) await entries.insertTracking(visit, one, 1);
  const counted = (await reads.getAllListTrackRes(visit)).filter(({ trackingId }) => trackingId === 12);
  answer.mockImplementation(async () => {
    await entries.insertTracking(visit, item(2, 12), 5);
    return { statusId: 200, messager: 'Đã gửi' };
  });
  const done = jest.fn();
  await UploadTrackingDisplay(visit, counted, 'ghi chú', done);
  expect(JSON.parse(sent[0]?.jsonData ?? '')[0]).toEqual({
    competitorId: 2,
    categoryId: 1,
    category: 'Tivi',
    display: 1,
    note: 'ghi chú',
  });
  expect(await sentItems()).toEqual([1, 3, 4]);
  expect(done.mock.calls).toEqual([['Đã gửi']]);
  // An entry that is typed after the mark is unsent, too.
  await entries.insertTracking(visit, item(3, 12), 5);
  expect(await sentItems()).toEqual([1, 4]);
});

test('a visit with nothing to count sends the reason, and saves it once', async () => {
  for (const note of ['chưa có', 'không có']) await UploadTrackingDisplay(visit, [], note);
  const row = { competitorId: _competitorId, categoryId: 0, display: 0, note: 'không có' };
  expect(JSON.parse(sent[1]?.jsonData ?? '')).toEqual([{ ...row, category: '' }]);
  expect(await query('SELECT * FROM trackingDetailResult')).toMatchObject([{ ...row, trackingId: 0, upload: 1 }]);
});

test('counts start empty, and name the category of their item', async () => {
  await entries.insertTracking(visit, item(2, 12), 5);
  await entries.insertTracking(visit, item(5, 14), 1);
  const tracked = items.slice(0, 2).map((one) => ({ ...one, refId: 8, refName: 'A' }));
  const { rows, entries: counted } = await getCounts(visit, tracked as unknown as reads.Item[]);
  expect(rows.map(({ display }) => display)).toEqual([null, 5]);
  expect(counted).toMatchObject([{ itemId: 2, refId: 8, refName: 'A' }]);
});

test('a refusal shows in red, marks nothing and is no success', async () => {
  await reads.getListDataTracking(visit, 12);
  answer.mockResolvedValue({ statusId: 400, status: 400, messager: 'Quá hạn' });
  const [done, failed] = [jest.fn(), jest.fn()];
  await dataSurveyResult([{ id: 1 }], visit, 12, done, failed);
  await UploadTrackingDisplay(visit, [], '', done);
  await earlier.UploadTrackingDisplayZeph(visit, await reads.getAllListTrackRes(visit), [], done);
  expect([done, failed, ToastSuccess].map((heard) => jest.mocked(heard).mock.calls.length)).toEqual([0, 1, 0]);
  expect(jest.mocked(ToastError).mock.calls).toEqual([['Quá hạn'], ['Quá hạn']]);
  expect(await sentItems()).toEqual([]);
});

test('one report is sent to an address of its own', async () => {
  await reads.getListDataTracking(visit, '12,14');
  const done = jest.fn();
  await earlier.UploadTrackingDisplayZeph(visit, await reads.getAllListTrackRes(visit), [], done);
  expect(sent).toEqual([
    {
      ShopId: 5,
      WorkDate: '2027-01-01',
      Details: JSON.stringify([{ competitorId: 2, categoryId: 1, category: 'TRACKINGID', display: 3, note: null }]),
      Photos: '[]',
    },
  ]);
  expect(await sentItems()).toEqual([1, 2, 3, 4]);
  expect(done).toHaveBeenCalledTimes(1);
});
