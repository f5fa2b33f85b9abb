import { alertError, plainAlert } from '@/core/overlay/dialogs';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../../database';
import { InsertPhotosItem } from '../../photos/photoWrites';
import { auditDisplayItems, displayAudit, masterList, taskList } from '../../tables';
import { type Keystrokes, typeFast } from '../../visitRows/typeFast';
import { hasEntries, noteEntry } from '../../visits/reportState';
import * as answers from './answers';
import * as earlier from './earlier';
import * as programmes from './programmes';
import { uploadAuditDisplay, ways } from './uploadAuditDisplay';

jest.mock('@/core/overlay/dialogs');

const visit = { workId: 7, shopId: 5, workDate: 20270101, reportId: 12 };
const answer = (itemId: number, more?: object) => ({ workId: 7, displayId: 3, itemId, displayRef: 'POSM', ...more });

const reply = jest.fn();
let sent: Record<string, unknown>[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  sent = [];
  reply.mockReset().mockResolvedValue({ status: 200, messeger: 'Đã gửi' });
  globalThis.fetch = async (_, options) => {
    sent.push(JSON.parse(String(options?.body)));
    return new Response(JSON.stringify(await reply()));
  };
});

const ids = (rows: { id: number | null }[]) => rows.map(({ id }) => id);
const values = (row: string) => query(`SELECT itemId, ${row} FROM displayAudit ORDER BY id`);

const keep = (kind: number, column: string): Keystrokes => [
  `insertDisplayResult ${kind}`,
  (value) => answers.insertDisplayResult(answer(1, { [column]: value }), kind),
  `displayAudit.${column}`,
];
test.each<Keystrokes>([
  keep(1, 'kpi1'),
  keep(2, 'kpi2'),
  keep(3, 'kpi3'),
  keep(7, 'kpi7'),
  [
    'insertDisplayLumoResult',
    (value) => answers.insertDisplayLumoResult(answer(1, { quanity: value })),
    'displayAudit.quanity',
  ],
  [
    'updateDisplayLumoResult',
    (value) =>
      answers.updateDisplayLumoResult({
        ...answer(1),
        displaySubCat: 'LED',
        displayComment: String(value),
      }),
    'displayAudit.displayComment',
  ],
])('%s keeps the last of fast keystrokes', async (...operation) => {
  expect(await typeFast(operation)).toEqual(['19']);
});

test('each kind of entry changes its own columns, and any other kind adds a row', async () => {
  await answers.insertDisplayResult(answer(1, { kpi1: 1, kpi2: '0123', id: 99 }), 1);
  await answers.insertDisplayResult(answer(1, { kpi1: 2, kpi2: 'B' }), 1);
  expect(await values('id, kpi1, kpi2, kpi3')).toEqual([{ itemId: 1, id: 1, kpi1: 2, kpi2: '0123', kpi3: null }]);
  await answers.insertDisplayResult(answer(1, { kpi3: 1 }), 3);
  for (const kind of [0, 4, undefined]) await answers.insertDisplayResult(answer(-1, { displayRef: 'NOCHANGE' }), kind);
  expect(await values('kpi2, kpi3')).toEqual([
    { itemId: 1, kpi2: null, kpi3: 1 },
    ...Array(3).fill({ itemId: -1, kpi2: null, kpi3: null }),
  ]);
  expect(await earlier.existNoChangeItem(7, 3)).toHaveLength(3);
  await answers.deleteNoChangeRes(7, 3);
  expect(ids(await answers.getAuditDisplayResult(7, 3))).toEqual([1]);
});

test('an added item has its own row beside an item with the same id, until it is removed', async () => {
  for (const displayRef of ['POSM', 'PRODUCT']) {
    await answers.insertDisplayResult(answer(1, { displayRef, target: -1, kpi2: 'added' }), 4);
  }
  await answers.insertDisplayResult(answer(1, { kpi2: 'own' }), 2);
  await answers.insertDisplayResult(answer(1, { kpi2: 'added later', target: -1 }), 2);
  expect(await values('displayRef, kpi2')).toEqual([
    { itemId: 1, displayRef: 'POSM', kpi2: 'added later' },
    { itemId: 1, displayRef: 'PRODUCT', kpi2: 'added' },
    { itemId: 1, displayRef: 'POSM', kpi2: 'own' },
  ]);
  await answers.removeAdded({ id: 1 });
  expect(await values('kpi2')).toEqual([
    { itemId: 1, kpi2: 'added' },
    { itemId: 1, kpi2: 'own' },
  ]);
  await answers.replaceByNoChange(7, 3);
  expect(await values('displayRef')).toEqual([{ itemId: -1, displayRef: 'NOCHANGE' }]);
});

test('answers get the note of their sub-category, even if it was written before them', async () => {
  const subCategory = { displayRef: 'Tivi', displaySubCat: 'LED' };
  const note = { ...subCategory, displayComment: 'đang sửa' };
  await answers.updateDisplayLumoResult({ workId: 7, displayId: 3, ...note });
  expect(await answers.getSubCategoryNotes(7, 3)).toEqual([note]);
  expect(await answers.getDisplayProgramResult(7, 3)).toEqual([]);
  for (const itemId of [2, 1]) await answers.insertDisplayLumoResult(answer(itemId, { ...subCategory, quanity: 1 }));
  await answers.insertDisplayLumoResult(answer(3, { quanity: 1, displayComment: 'riêng' }));
  expect(await answers.getDisplayProgramResult(7, 3)).toMatchObject([
    { itemId: 2, ...note },
    { itemId: 1, ...note },
    { itemId: 3, displayComment: 'riêng' },
  ]);
});

test('lookups of the answers', async () => {
  await Insert(displayAudit, [
    answer(1, { kpi3: 1, quanity: 0, upload: 1 }),
    answer(2, { kpi3: -1, quanity: -1, target: -1 }),
    answer(3, { kpi3: 0, quanity: 4, target: -1, displayRef: 'ISSUE' }),
    answer(-1, { kpi3: 1 }),
    { ...answer(1), displayId: 4 },
  ]);
  expect(ids(await earlier.getAuditDisplayYESResult(7, 3))).toEqual([4, 1]);
  expect(ids(await answers.getDisplayProgramResult(7, 3))).toEqual([1, 3]);
  expect(ids(await earlier.existAddAuDisRes(7, 3))).toEqual([2]);
  expect(ids(await earlier.existAuditResItem(7, 3))).toEqual([1, 3]);
  expect(ids(await answers.existAuditDisplayResult(7, 3, 3, 'ISSUE'))).toEqual([3]);
  expect(ids(await answers.existAuditDisplayResult(7, 3, 3))).toEqual([]);
  expect(ids(await earlier.getDisplayItemRes(7, 3, 2))).toEqual([2]);
  expect(await answers.getAllAuditResult(7, [3, 4])).toEqual([{ displayId: 3 }]);
  await earlier.updateAuditDisplayResult(visit, 4);
  await answers.updateHavePack(visit, 4, 'YES,NO', 'gói A');
  expect(await answers.getAuditDisplayResult(7, 4)).toMatchObject([
    { upload: 1, havePack: 'YES,NO', comment: 'gói A' },
  ]);
  await earlier.deleteAuditDisplayResult(7, 3);
  expect(await query('SELECT id FROM displayAudit')).toEqual([{ id: 5 }]);
});

test('an item that is answered with yes needs its serial, text or count', async () => {
  await Insert(auditDisplayItems, [
    ...[5, 6].map((shopId) => ({ id: 1, displayId: 3, shopId, refName: 'POSM', itemName: 'Kệ' })),
    { id: 2, displayId: 3, refName: 'PRODUCT', itemName: 'Tivi' },
  ]);
  await Insert(displayAudit, [answer(1, { kpi3: 1, kpi2: 0 }), answer(2, { kpi3: 1, kpi2: '' })]);
  const added = { target: -1, kpi3: 1, kpi4Name: 'Loa' };
  await Insert(displayAudit, [answer(1, added), answer(2, { ...added, kpi2: 'vỡ' })]);
  expect(await answers.checkItemsAuditDisplay(3, 7)).toEqual([
    { id: 2, refName: 'PRODUCT', itemName: 'Tivi' },
    { id: 1, refName: 'POSM', itemName: 'Kệ' },
  ]);
  expect(await answers.checkResAuditDisplay(3, 7)).toEqual([{ itemId: 1, displayRef: 'POSM', kpi4Name: 'Loa' }]);
  await query("UPDATE displayAudit SET kpi2 = 'SN1' WHERE itemId = 2");
  await query('UPDATE displayAudit SET kpi2 = 3, kpi3 = 1 WHERE itemId = 1');
  expect(await answers.checkItemsAuditDisplay(3, 7)).toEqual([]);
  expect(await answers.checkResAuditDisplay(3, 7)).toEqual([]);
});

test('lookups of the programmes', async () => {
  const item = (id: number, refId: number, refName: string, more?: object) => ({
    id,
    displayId: 3,
    displayNameVN: 'Góc Tivi',
    shopId: 5,
    itemName: `Kệ ${id}`,
    refId,
    refName,
    ...more,
  });
  await Insert(auditDisplayItems, [
    item(1, 11, 'A'),
    item(2, 12, 'B'),
    item(3, 10, 'B'),
    item(4, 19, 'B', { shopId: 6 }),
    item(5, 11, 'A', { displayId: 4, shopId: 6 }),
  ]);
  await Insert(masterList, [
    { ListCode: 'Audit', Id: 10, Code: 'LED' },
    { ListCode: 'Audit', Id: 11, Code: 'LED' },
    { ListCode: 'Audit', Id: 12, Code: 'OLED' },
    { ListCode: 'Other', Id: 19, Code: 'LED' },
  ]);
  expect(await earlier.getProgramDisplay(5)).toMatchObject([{ id: 3, name: 'Góc Tivi' }]);
  expect(ids(await earlier.getProgramDisplayLumora())).toEqual([3, 4]);
  expect((await earlier.getCategoryAudit(3)).map(({ name }) => name).sort()).toEqual(['A', 'B']);
  expect((await earlier.getSubCategoriesAudit('B')).map(({ name }) => name)).toEqual(['LED', 'OLED']);
  expect(ids(await earlier.getGroupAudit(3))).toEqual([2, 3, 4, 1]);
  expect(ids(await programmes.getItemsAuditDisplay(3, 'kệ 2', 'B', 5))).toEqual([2]);
  expect(ids(await programmes.getItemsAuditDisplay(3, '', 'B', 5))).toEqual([2, 3]);
  expect(ids(await programmes.getItemsAuditDisplayRavenel(3, '4', ''))).toEqual([4]);
  expect(ids(await programmes.getItemsProgramDisplay(3))).toEqual([3, 1, 2]);
  expect(await programmes.getItemsProgramDisplay(3, 'B', 'LED')).toMatchObject([{ id: 3, code: 'LED' }]);
  expect(ids(await programmes.existAuditData(3, 'Kệ 1', 'A'))).toEqual([1]);
});

const programme = { id: 3, name: 'Góc Tivi', fieldSetting: '1', visit: 1, isPhotos: 1 };
const audited = { programme, answers: [true, false], note: 'gói A', ofReport: [3] };

const entries = { kpi1: null, kpi2: 'SN1', kpi3: 1, kpi4: null, kpi7: null };
const kept = { displayId: 3, itemId: 1, quanity: 1, displayRef: 'POSM' };
test.each<[keyof typeof ways, details: object[], result: object, photos: string[]]>([
  [
    'byGroup',
    [
      { ...kept, itemId: 0, quanity: null, displayComment: { ...entries, kpi2: '', kpi4: 9 }, addId: 9 },
      { ...kept, displayComment: entries, addId: null },
    ],
    { DisplayResult: 'YES', Comment: 'gói A' },
    ['Góc Tivi_A_LED', '30_A'],
  ],
  ['byCategory', [{ ...kept, displayComment: 'x' }], {}, ['Góc Tivi_A_LED']],
  [
    'byPack',
    [
      { ...kept, itemId: 9, quanity: null, displayComment: { ...entries, kpi2: null, kpi4: 9 }, addId: 0 },
      { ...kept, displayRef: 'AuditDisplayItem', displayComment: entries, addId: 1 },
    ],
    { DisplayResult: 'NOCHANGE', Comment: 'gói A' },
    ['Góc Tivi_A_LED', '30_A'],
  ],
])('the audit %s is sent in its own format', async (way, details, result, types) => {
  await Insert(displayAudit, [
    answer(1, { quanity: 1, kpi2: 'SN1', kpi3: 1, displayComment: 'x' }),
    answer(9, { target: -1, kpi2: '', kpi3: 1, kpi4: 9 }),
  ]);
  for (const photoType of ['Góc Tivi_A_LED', '30_A']) {
    await InsertPhotosItem({ shopId: 5, reportId: 12, photoDate: 20270101, photoType, photoPath: `${photoType}.jpg` });
  }
  const photos = await uploadAuditDisplay(ways[way], audited, visit);
  expect(photos?.map(({ photoType }) => photoType)).toEqual(types);
  const { Details, Photos, ...body } = sent[0] ?? {};
  expect(body).toEqual({ DisplayId: 3, ShopId: 5, WorkDate: '2027-01-01', ...result });
  const read = JSON.parse(String(Details)).map((row: { displayComment: string }) => ({
    ...row,
    displayComment: way === 'byCategory' ? row.displayComment : JSON.parse(row.displayComment),
  }));
  expect(read).toEqual(details);
  expect(JSON.parse(String(Photos))).toHaveLength(types.length);
  // Photos are not sent twice.
  expect(await uploadAuditDisplay(ways[way], audited, visit)).toEqual([]);
});

test('an entry made while a programme is being sent stays unsent and keeps the report open', async () => {
  await Insert(displayAudit, [answer(1, { quanity: 1 }), answer(2, { quanity: 0 }), { ...answer(1), displayId: 4 }]);
  await noteEntry(visit);
  reply.mockImplementationOnce(async () => {
    await answers.insertDisplayLumoResult(answer(2, { quanity: 1 }));
    return { status: '200', messeger: 'Đã gửi' };
  });
  await uploadAuditDisplay(ways.byGroup, audited, visit);
  expect(plainAlert).toHaveBeenCalledWith('Đã gửi');
  expect([await values('upload, havePack'), await hasEntries(visit)]).toEqual([
    [
      { itemId: 1, upload: 1, havePack: 'YES,NO' },
      { itemId: 2, upload: null, havePack: 'YES,NO' },
      { itemId: 1, upload: null, havePack: null },
    ],
    true,
  ]);
  await uploadAuditDisplay(ways.byGroup, audited, visit);
  expect(await hasEntries(visit)).toBe(false);
});

test('the report is done when the last of its programmes is sent', async () => {
  await Insert(taskList, [{ shopId: 5, reportId: 12, taskDone: 0 }]);
  for (const [id, taskDone] of [
    [3, 0],
    [4, 1],
  ] as const) {
    await Insert(displayAudit, [{ ...answer(1), displayId: id }]);
    await noteEntry(visit);
    await uploadAuditDisplay(ways.byGroup, { ...audited, programme: { ...programme, id }, ofReport: [3, 4] }, visit);
    expect([await hasEntries(visit), await query('SELECT taskDone FROM taskList')]).toEqual([false, [{ taskDone }]]);
  }
});

test.each([
  ['a refusal', async () => ({ status: 400, messeger: 'Quá hạn' }), 'Quá hạn'],
  ['no network', () => Promise.reject(new Error('offline')), 'Chưa gửi được dữ liệu'],
])('the user is told about %s, and nothing is marked as sent', async (_, answered, text) => {
  await Insert(displayAudit, [answer(1)]);
  reply.mockImplementation(answered);
  expect(await uploadAuditDisplay(ways.byGroup, audited, visit)).toBeUndefined();
  expect(alertError).toHaveBeenCalledWith(text);
  expect(await values('upload')).toEqual([{ itemId: 1, upload: null }]);
});
