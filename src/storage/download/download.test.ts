import { TOKEN_KEY } from '@/core/session/record';
import { keyValue } from '@/platform/keyValue';
import { fakeNetwork } from '@/platform/network/index.fake';
import { secrets } from '@/platform/secrets';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { APPDOWNLOAD } from '../menus/downloadMenu';
import { competitor, historyDisplay, menulist, products, storeList, taskList } from '../tables';
import { downloadDataByShop } from './displayHistory';
import { downloadAll, type Report } from './masterData';
import { productReload } from './products';
import { checkTaskListOnline } from './tasks';

type Answers = Record<string, unknown>;

/** The server's replies by path. A text is sent unchanged, and a path without a reply fails. */
let answers: Answers;
const asked: string[] = [];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  fakeNetwork.set({ connected: true });
  await keyValue.set('EmployeeId', '7');
  await secrets.set(TOKEN_KEY, 'token');
  eraseDatabases();
  await UpGradeDB();
  answers = {};
  asked.length = 0;
  globalThis.fetch = jest.fn(async (address) => {
    const path = new URL(String(address)).pathname.slice(1);
    asked.push(path);
    if (!(path in answers)) throw new Error('no way through');
    const answer = answers[path];
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
});

const rows = (table: string, columns = '*') => query(`SELECT ${columns} FROM ${table}`);
const history = { shopId: 5, productId: 1, hDisplay: 2 };
const old = [
  [competitor, { competitorId: 1, competitorName: 'Old' }],
  [storeList, { shopId: 5, shopCode: 'A' }],
  [historyDisplay, history],
  [products, { productId: 1, productName: 'Old' }],
  [taskList, { shopId: 5, reportId: 3 }],
] as const;
const insertOld = async () => {
  for (const [table, row] of old) await Insert(table, [row]);
};
const reported = async (download: (report: Report) => Promise<unknown>) => {
  const report = jest.fn();
  await download(report);
  return report.mock.calls;
};

test("the server's rows replace those of every table, and fill the columns of the same names", async () => {
  await insertOld();
  answers = {
    'download/masterdata': {
      competitor: [{ competitorId: 2, competitorname: 'in other letters', refId: 'x', extra: [1] }],
      storeList: [{ shopId: 6, shopName: 'Điện máy "Số 1"', latitude: 10.5, timeIn: 0, config: '{"a":1}' }],
      products: [{ productId: 1 }, { productId: 2 }],
      auditDisplayItems: [{ id: 4 }],
      shopProfiles: [{ itemId: 5 }],
    },
    'download/historydisplay': [{ shopId: 6, productId: 2 }],
    'download/historymarket': [],
    'attendants/byshop': { statusId: 200, data: [{ shopId: 6, photoDate: 1, photoType: '0', reportId: 1 }] },
  };
  expect(await reported(downloadAll)).toEqual([['Đã đồng bộ dữ liệu', true]]);
  expect(await rows('competitor')).toEqual([{ competitorId: 2, competitorName: null, sortList: null, refId: 'x' }]);
  expect(await rows('storeList', 'shopId, shopName, latitude, timeIn, config')).toEqual([
    { shopId: 6, shopName: 'Điện máy "Số 1"', latitude: 10.5, timeIn: 0, config: '{"a":1}' },
  ]);
  expect(await rows('products', 'productId')).toEqual([{ productId: 1 }, { productId: 2 }]);
  expect(await rows('auditDisplayItem', 'id')).toEqual([{ id: 4 }]);
  expect(await rows('shopProfile', 'itemId')).toEqual([{ itemId: 5 }]);
  expect(await rows('historyDisplay', 'shopId')).toEqual([{ shopId: 6 }]);
  expect(await rows('taskList')).toEqual([]);
  expect(await rows('photos', 'shopId')).toEqual([{ shopId: 6 }]);
});

test('products stay if the server has the same number, and histories stay if none arrive', async () => {
  await insertOld();
  answers = {
    'download/masterdata': { products: [{ productId: 9 }], competitor: [] },
    'download/historydisplay': { statusId: 500, messager: 'error' },
    'download/historymarket': '<html>Bad gateway</html>',
  };
  expect(await reported(downloadAll)).toEqual([['Đã đồng bộ dữ liệu', true]]);
  expect(await rows('products', 'productId')).toEqual([{ productId: 1 }]);
  expect(await rows('historyDisplay', 'shopId, productId, hDisplay')).toEqual([history]);
  expect(await rows('competitor')).toEqual([]);
  expect(asked).not.toContain('attendants/byshop');
});

const failed = 'Lỗi đồng bộ dữ liệu';

test.each<[string, unknown, unknown[]]>([
  ['does not arrive', undefined, [[failed, false]]],
  ['is no JSON', '<html>Bad gateway</html>', [[failed, false]]],
  ['is a refusal', { statusId: 401, messager: 'no', data: [] }, [[failed, false]]],
])('nothing changes when the reply %s', async (_, reply, told) => {
  await insertOld();
  answers = { 'download/historydisplay': [] };
  if (reply) answers['download/masterdata'] = reply;
  expect(await reported(downloadAll)).toEqual(told);
  for (const [{ tableName }] of old) expect(await rows(tableName)).toHaveLength(1);
});

test.each([{ products: null }, { products: [] }, {}])(
  'with the reply %j the phone keeps its products and reports a failure',
  async (lists) => {
    await insertOld();
    answers['download/masterdata'] = { ...lists, storeList: [], taskList: [{ shopId: 8 }] };
    expect(await reported(downloadAll)).toEqual([[failed, false]]);
    expect(await rows('products', 'productId')).toEqual([{ productId: 1 }]);
    expect([await rows('storeList'), await rows('taskList', 'shopId')]).toEqual([[], [{ shopId: 8 }]]);
  },
);

test('a table that can not be replaced keeps its rows, the others are replaced, and the download reports a failure', async () => {
  await insertOld();
  await query("CREATE TRIGGER full BEFORE INSERT ON competitor BEGIN SELECT RAISE(ABORT, 'disk full'); END");
  answers['download/masterdata'] = { competitor: [{ competitorId: 2 }], taskList: [{ shopId: 8 }] };
  expect(await reported(downloadAll)).toEqual([[failed, false]]);
  expect(await rows('competitor', 'competitorName')).toEqual([{ competitorName: 'Old' }]);
  expect(await rows('taskList', 'shopId')).toEqual([{ shopId: 8 }]);
});

test("the day's stores arrive last, so that a home without stores repeats a download that was cut off", async () => {
  const late = "WHEN EXISTS (SELECT 1 FROM storeList) BEGIN SELECT RAISE(ABORT, 'the stores are there'); END";
  for (const table of ['products', 'taskList'])
    await query(`CREATE TRIGGER ${table}Late BEFORE INSERT ON ${table} ${late}`);
  answers['download/masterdata'] = {
    storeList: [{ shopId: 6 }],
    products: [{ productId: 1 }],
    taskList: [{ shopId: 6 }],
  };
  expect(await reported(downloadAll)).toEqual([['Đã đồng bộ dữ liệu', true]]);
  expect(await rows('storeList')).toHaveLength(1);
});

test('offline nothing changes, and only the download of products reports it', async () => {
  await insertOld();
  fakeNetwork.set({ connected: false });
  expect(await reported(downloadAll)).toEqual([]);
  await checkTaskListOnline();
  expect(await rows('taskList')).toHaveLength(1);
  expect(await reported(productReload)).toEqual([['Lỗi kết nối mạng', false]]);
  expect(asked).toEqual([]);
});

test('a download does not overwrite what the user does meanwhile', async () => {
  const day = { shopId: 0, shopCode: '1', timeIn: 0 };
  const task = (reportId: number) => ({ shopId: 5, reportId, taskDone: 0 });
  const tasks = [task(1), task(2)];
  await Insert(storeList, [day]);
  await Insert(taskList, tasks);
  const answer = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    await query('UPDATE taskList SET taskDone = 1 WHERE reportId = 2');
    await query('UPDATE storeList SET timeIn = 8 WHERE shopId = 0');
    return answer(...request);
  };
  answers['download/masterdata'] = { storeList: [day, { shopId: 6 }], taskList: [...tasks, task(3)] };
  expect(await reported(downloadAll)).toEqual([['Đã đồng bộ dữ liệu', true]]);
  expect(await rows('taskList', 'taskDone')).toEqual([0, 1, 0].map((taskDone) => ({ taskDone })));
  expect(await rows('storeList', 'timeIn')).toEqual([{ timeIn: 8 }, { timeIn: null }]);
});

test('downloads run one after another, and all callers that wait share the next one', async () => {
  answers['download/masterdata'] = { competitor: [{ competitorId: 1 }] };
  const reports = await Promise.all([reported(downloadAll), reported(downloadAll), reported(downloadAll)]);
  expect(reports).toEqual(Array(3).fill([['Đã đồng bộ dữ liệu', true]]));
  expect(asked.filter((path) => path === 'download/masterdata')).toHaveLength(2);
  expect(await rows('competitor')).toHaveLength(1);
});

test('a download does not write into the database of a user who signs in meanwhile', async () => {
  answers['download/masterdata'] = { storeList: [{ shopId: 6 }] };
  answers['attendants/byshop'] = { statusId: 200, data: [{ shopId: 6, photoDate: 1, photoType: '0', reportId: 1 }] };
  const first = downloadAll(jest.fn());
  await new Promise(setImmediate);
  await keyValue.set('EmployeeId', '8');
  await UpGradeDB();
  await first;
  expect([...(await rows('storeList')), ...(await rows('photos'))]).toEqual([]);
});

const fresh = [{ shopId: 5, productId: 4, reportId: 4, id: 4 }];

test.each<[string, string, () => Promise<unknown>, unknown, unknown, string, string]>([
  [
    'products',
    'download/products',
    () => reported(productReload),
    [['Đã đồng bộ dữ liệu sản phẩm', true]],
    [['Lỗi đồng bộ dữ liệu sản phẩm', false]],
    'products',
    'productId',
  ],
  ['tasks', 'download/tasklist', checkTaskListOnline, undefined, undefined, 'taskList', 'reportId'],
  ['menus', 'download/listMenu', APPDOWNLOAD.downloadMenu, undefined, undefined, 'menulist', 'id'],
  [
    'display history of a store',
    'display/historybyshop',
    () => reported((report) => downloadDataByShop(5, report)),
    [['Đã đồng bộ dữ liệu', true]],
    [['Lỗi khi đồng bộ dữ liệu', false]],
    'historyDisplay',
    'productId',
  ],
])('%s: replaced by an answer, kept without one', async (_, path, run, done, failed, table, column) => {
  await insertOld();
  await Insert(menulist, [{ id: 1 }]);
  await Insert(historyDisplay, [{ shopId: 6, productId: 8 }]);
  const before = await rows(table, column);
  for (const refusal of [undefined, '<html>', { statusId: 500, data: [] }]) {
    if (refusal) answers[path] = refusal;
    expect(await run()).toEqual(failed);
    expect(await rows(table, column)).toEqual(before);
  }
  answers[path] = { statusId: 200, data: fresh };
  expect(await run()).toEqual(done);
  const others = table === 'historyDisplay' ? [{ productId: 8 }] : [];
  expect(await rows(table, column)).toEqual([...others, { [column]: 4 }]);
});

test.each([
  [{ statusId: 200 }, 200, []],
  [{}, 200, []],
  [{ Message: 'An error has occurred.' }, 500, [{ reportId: 3 }]],
])('the tasks after %j with status %i', async (reply, status, left) => {
  await insertOld();
  globalThis.fetch = async () => Response.json(reply, { status });
  await checkTaskListOnline();
  expect(await rows('taskList', 'reportId')).toEqual(left);
});

test('the display history of a store is deleted if the server has none', async () => {
  await insertOld();
  answers['display/historybyshop'] = { statusId: 200 };
  expect(await reported((report) => downloadDataByShop(5, report))).toEqual([['Đã đồng bộ dữ liệu', true]]);
  expect(await rows('historyDisplay')).toEqual([]);
});
