import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { sellOut, taskList, trackingDetailResult } from '../tables';
import { UploadController, uploadServer } from './UploadController';

jest.mock('@/core/overlay/toasts');

const visit = { shopId: 5, workDate: 20270101, reportId: 12, workId: 7 };
const photo = { shopId: 5, photoDate: 20270101, reportId: 12, photoPath: 'file://Photo/a.jpg', fileUpload: 1 };
const answer = jest.fn();
const [success, failure] = [jest.fn(), jest.fn()];
/** The reports that arrived, their lists decoded. */
let sent: { jsonData: unknown[]; jsonPhoto: { id: number; photoPath: string }[]; reportDate: number }[];

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  sent = [];
  answer.mockReset().mockResolvedValue({ statusId: 200, messager: 'Đã gửi' });
  globalThis.fetch = async (_, options) => {
    const body = JSON.parse(String(options?.body));
    sent.push({ ...body, jsonData: JSON.parse(body.jsonData), jsonPhoto: JSON.parse(body.jsonPhoto) });
    return new Response(JSON.stringify(await answer()));
  };
  await Insert(taskList, [
    { shopId: 5, reportId: 12, taskDone: 0 },
    { shopId: 5, reportId: 13, taskDone: 0 },
  ]);
  await Insert(sellOut, [
    { workId: 7, productCode: 'TV', quantity: 1, upload: 0 },
    { workId: 7, productCode: 'PC', quantity: 1 },
    { workId: 8, productCode: 'TV', quantity: 1, upload: 0 },
  ]);
  for (const more of [{ dataUpload: 0 }, {}, { dataUpload: 0, photoDesc: 'VERIFY' }, { dataUpload: 0, reportId: 13 }]) {
    await InsertPhotosItem({ ...photo, ...more });
  }
});

const idsOf = async (condition: string) =>
  (await query<{ id: number }>(`SELECT rowid AS id FROM ${condition}`)).map(({ id }) => id);
const marked = async () => [
  await idsOf('sellOut WHERE upload = 1'),
  await idsOf('photos WHERE dataUpload = 1'),
  await idsOf('taskList WHERE taskDone = 1'),
];

test('an accepted report marks what it carried: nothing added or changed meanwhile', async () => {
  answer.mockImplementation(async () => {
    await Insert(sellOut, [{ workId: 7, productCode: 'MS', upload: 0 }]);
    await query('UPDATE sellOut SET quantity = 3 WHERE sellId = 2');
    await InsertPhotosItem({ ...photo, dataUpload: 0 });
    return { statusId: 200, messager: 'Đã gửi' };
  });
  await UploadController.DataSellout(visit, success, failure);
  expect(sent).toMatchObject([
    {
      reportDate: 20270101,
      jsonData: [{ productCode: 'TV' }, { productCode: 'PC' }],
      jsonPhoto: [
        { id: 1, photoPath: '/uploaded/20270101/a.jpg' },
        { id: 2, photoPath: '/uploaded/20270101/a.jpg' },
      ],
    },
  ]);
  expect(await marked()).toEqual([[1], [1, 2], [1]]);
  expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([1, 0]);
  expect(ToastSuccess).toHaveBeenCalledWith('Đã gửi');
});

test('the photos of an invoice go with its sale, whatever they were taken under', async () => {
  await query("UPDATE sellOut SET guiId = 'sale' || sellId");
  for (const guid of ['sale2', 'sale3', '']) {
    await InsertPhotosItem({ ...photo, reportId: 99, photoDate: 20261231, guid, dataUpload: 0 });
  }
  await UploadController.DataSellout(visit);
  expect(sent[0]?.jsonPhoto.map(({ id }) => id)).toEqual([1, 2, 5]);
  expect((await marked())[1]).toEqual([1, 2, 5]);
});

test('a phone that goes off between the marks finds all of them or none', async () => {
  await query("CREATE TRIGGER off BEFORE UPDATE ON taskList BEGIN SELECT RAISE(ABORT, 'off'); END");
  await UploadController.DataSellout(visit);
  expect([sent.length, await marked()]).toEqual([1, [[], [], []]]);
});

test.each([
  ['a refusal', async () => ({ statusId: 400, messager: 'Quá hạn' }), 'Quá hạn'],
  ['no network', () => Promise.reject(new TypeError('offline')), 'Lỗi kết nối api'],
])('%s marks nothing and is a failure', async (_, reply, text) => {
  answer.mockImplementation(reply);
  await UploadController.DataSellout(visit, success, failure);
  expect(await marked()).toEqual([[], [], []]);
  expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([0, 1]);
  expect(jest.mocked(ToastError).mock.calls).toEqual([[text]]);
  const done = jest.fn();
  await uploadServer(visit, [], done);
  expect(done).toHaveBeenCalledWith(expect.objectContaining({ messager: text }));
});

test('an answer that never comes ends, and the report may go again', async () => {
  const answered = globalThis.fetch;
  globalThis.fetch = (_, options) =>
    new Promise((_, fail) => options?.signal?.addEventListener('abort', () => fail(new Error('too late'))));
  jest.useFakeTimers();
  const send = UploadController.DataSellout(visit, success, failure);
  await jest.advanceTimersByTimeAsync(600_000);
  await send;
  jest.useRealTimers();
  expect([success.mock.calls.length, failure.mock.calls.length]).toEqual([0, 1]);
  globalThis.fetch = answered;
  expect(await UploadController.DataSellout(visit, success, failure)).toBe(true);
});

test('who signs in while a report travels has nothing marked as sent', async () => {
  const tables = [sellOut, taskList];
  const rows = await Promise.all(tables.map(({ tableName }) => query(`SELECT * FROM ${tableName}`)));
  answer.mockImplementation(async () => {
    await keyValue.set('EmployeeId', '8');
    await UpGradeDB();
    for (const [index, table] of tables.entries()) await Insert(table, rows[index] ?? []);
    return { statusId: 200 };
  });
  await UploadController.DataSellout(visit, success, failure);
  expect(await marked()).toEqual([[], [], []]);
  await keyValue.clear();
});

test('a second press sends nothing more, and both hear of the end', async () => {
  await Promise.all([1, 2].map(() => UploadController.DataSellout(visit, success, failure)));
  expect([sent.length, success.mock.calls.length]).toEqual([1, 2]);
});

test('a broken database is a failure, and no empty report leaves', async () => {
  await query('DROP TABLE sellOut');
  await UploadController.DataSellout(visit, success, failure);
  expect([sent, failure.mock.calls.length]).toEqual([[], 1]);
  expect(ToastError).toHaveBeenCalledWith('Lỗi dữ liệu trong máy');
});

test('a report that is its photos carries the verifications too, and has to have some', async () => {
  expect(await UploadController.DataPhoto(visit)).toMatchObject({ statusId: 200 });
  expect(await marked()).toEqual([[], [1, 2, 3], [1]]);
  expect(await UploadController.DataPhoto(visit)).toEqual({
    statusId: 500,
    messager: 'Không có dữ liệu hình ảnh để gửi',
  });
  expect(sent.length).toBe(1);
});

test('trackings go without their empty items, also with what another report has sent, and are marked whole', async () => {
  const items = [
    { trackingId: 12, display: 4, upload: 1 },
    { trackingId: 12, display: null, textValue: 'Hết kệ' },
    { trackingId: 12, display: null },
    { trackingId: 14, display: 'null' },
    { trackingId: 1, display: 2 },
  ];
  await Insert(
    trackingDetailResult,
    items.map((item) => ({ workId: 7, shopId: 5, ...item })),
  );
  await UploadController.DataReportShare({ ...visit, totalTrackingId: '12,14' }, success);
  expect(sent[0]?.jsonData).toMatchObject([{ display: 4 }, { textValue: 'Hết kệ' }]);
  expect(await idsOf('trackingDetailResult WHERE upload = 1')).toEqual([1, 2, 3, 4]);
});
