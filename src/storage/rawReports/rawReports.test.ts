import { dayjs, TODAY } from '@/core/format/dates';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { InsertPhotosItem } from '../photos/photoWrites';
import { mobileRaw, taskList } from '../tables';
import { typeFast } from '../visitRows/typeFast';
import * as earlier from './earlier';
import { REPORT } from './REPORT';
import * as reports from './rawReports';

const [shopId, reportId, yesterday] = [5, 12, TODAY - 1];
const store = { shopId, auditDate: TODAY };
const key = { shopId, reportId, reportDate: TODAY };
const copy = { ...key, jsonData: '[{"a":1}]', jsonPhoto: '[{"id":3}]', isUploaded: 0 };

/** What the server is asked, and what it answers. */
const asked: { address: string; headers: Record<string, string>; body: unknown }[] = [];
const answer = jest.fn();

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  asked.length = 0;
  answer.mockReset().mockResolvedValue({ statusId: 200, data: [{ ...copy, id: 1, more: 1 }] });
  globalThis.fetch = async (address, options) => {
    const text = options?.body && JSON.parse(String(options.body));
    const body = typeof text === 'string' ? JSON.parse(text) : text;
    asked.push({ address: String(address), headers: options?.headers as Record<string, string>, body });
    const reply = await answer();
    return reply instanceof Response ? reply : new Response(JSON.stringify(reply));
  };
});

const stored = () => query('SELECT reportDate, jsonData, isUploaded FROM mobileRaw ORDER BY id');
const load = async (name: 'GetDataReportByShop' | 'GetDataReportByShopv2', workDate?: number) => {
  const callback = jest.fn();
  await REPORT[name]({ shopId, reportId, workDate }, callback);
  return callback.mock.calls;
};

test("the first opening saves the server's copy, and the next one does not ask the server", async () => {
  await Insert(mobileRaw, [{ ...copy, reportId: 13 }]);
  expect(await load('GetDataReportByShop')).toEqual([[[{ a: 1 }], null, null]]);
  expect(asked).toMatchObject([
    { address: expect.stringMatching(/download\/reportbyshop$/), body: { shopId, reportId } },
  ]);
  await reports.saveJsonData(shopId, reportId, TODAY, [{ a: 2 }]);
  expect(await load('GetDataReportByShop')).toEqual([[[{ a: 2 }], null, null]]);
  expect(asked.length).toBe(1);
});

test('a visit of yesterday has a record of its own', async () => {
  await reports.saveJsonData(shopId, reportId, TODAY, [{ a: 2 }]);
  expect(await load('GetDataReportByShop', yesterday)).toEqual([[[{ a: 1 }], null, null]]);
  expect((await stored()).map(({ reportDate }) => reportDate)).toEqual([TODAY, yesterday]);
});

test('after midnight the visit that is still open asks for its own day', async () => {
  jest.useFakeTimers({ now: dayjs().add(1, 'day').toDate(), advanceTimers: true });
  await load('GetDataReportByShop');
  jest.useRealTimers();
  expect(asked).toMatchObject([{ body: { shopId, reportId, workDate: TODAY } }]);
});

test.each<[string, unknown, unknown[]]>([
  ['no copy', { statusId: 200, data: null }, [[], null, null]],
  ['a copy without rows', { statusId: 200, data: [{ ...copy, jsonData: '[]' }] }, [[], null, null]],
  ['a refusal', { statusId: 500, messager: 'Hết hạn' }, [null, null, 'Lỗi: Hết hạn']],
  ['a broken copy', { statusId: 200, data: [{ jsonData: '{' }] }, [null, expect.stringMatching(/^Lỗi: ./), null]],
  [
    'a copy of nothing',
    { statusId: 200, data: [{ jsonData: '[null]' }] },
    [null, expect.stringMatching(/^Lỗi: ./), null],
  ],
  ['no reply', new Response('<html>'), [null, expect.stringMatching(/^Lỗi: ./), null]],
])('%s leaves nothing on the phone', async (_, reply, told) => {
  answer.mockResolvedValue(reply);
  expect(await load('GetDataReportByShop')).toEqual([told]);
  expect(await stored()).toEqual([]);
});

test("rows that cannot be read give way to the server's copy", async () => {
  await Insert(mobileRaw, [{ ...copy, jsonData: '[null]' }]);
  expect(await load('GetDataReportByShop')).toEqual([[[{ a: 1 }], null, null]]);
  expect(await stored()).toMatchObject([{ jsonData: '[{"a":1}]' }]);
});

test('a forced load replaces a sent record, but never unsent entries', async () => {
  await reports.insertRawReport({ ...copy, jsonData: '[{"a":8}]', isUploaded: 1 }, reportId);
  expect(await load('GetDataReportByShopv2')).toEqual([[[{ a: 1 }], null, null]]);
  await reports.saveJsonData(shopId, reportId, TODAY, [{ a: 9 }]);
  expect(await load('GetDataReportByShopv2')).toEqual([[[{ a: 9 }], null, null]]);
  expect(await stored()).toEqual([{ reportDate: TODAY, jsonData: '[{"a":9}]', isUploaded: 0 }]);
});

test('fast keystrokes make one record with the last list', async () => {
  const type = (value: number) => reports.saveJsonData(shopId, reportId, TODAY, [value as unknown as object]);
  expect(await typeFast(['saveJsonData', type, 'mobileRaw.jsonData'])).toEqual(['[19]']);
});

test('lookups of the records', async () => {
  await Insert(mobileRaw, [{ ...copy, reportDate: yesterday, isUploaded: 1 }, copy, copy]);
  // An older file may have a day twice.
  expect(await earlier.getDataByReport(shopId, reportId)).toEqual({ data: [{ a: 1 }] });
  expect(await earlier.getAllRawReport(shopId, reportId)).toEqual({ data: [{ a: 1 }, { a: 1 }] });
  expect(await earlier.getDataByReport(shopId, 13)).toEqual({ data: [] });
  expect(await reports.checkRawReport(shopId, 13)).toEqual({ isDownload: false, data: [] });
  expect(await reports.itemUploaded({ shopId, auditDate: yesterday }, reportId)).toMatchObject({ isUploaded: 1 });
  expect(await reports.itemUploaded({ shopId: 6, auditDate: TODAY }, reportId)).toEqual({});
  expect(await reports.getPhotoRawReport(key)).toEqual([{ id: 3 }]);
  await earlier.saveJsonPhoto(shopId, reportId, TODAY, []);
  expect(await reports.getPhotoRawReport(key)).toEqual([]);
});

test.each([
  [earlier.deleteDataRaw, [1, null]],
  [reports.removeSentReport, [0, null]],
  [reports.removeRawReport, []],
])('removing records leaves those of other flags and days', async (remove, left) => {
  await Insert(
    mobileRaw,
    [0, 1, null].map((isUploaded) => ({ ...copy, isUploaded })),
  );
  await Insert(mobileRaw, [{ ...copy, reportDate: yesterday, isUploaded: 5 }]);
  await remove(shopId, reportId);
  expect((await stored()).map(({ isUploaded }) => isUploaded)).toEqual([...left, 5]);
});

describe('sending', () => {
  const photo = { shopId, reportId, photoDate: TODAY, photoPath: 'file://Photo/a.jpg', fileUpload: 1 };
  const photosSent = () => JSON.parse((asked as { body: typeof copy }[])[0]?.body.jsonPhoto ?? '');
  const marks = async () =>
    [
      ...(await query('SELECT isUploaded AS mark FROM mobileRaw')),
      ...(await query('SELECT dataUpload AS mark FROM photos')),
      ...(await query('SELECT taskDone AS mark FROM taskList')),
    ].map(({ mark }) => mark);

  beforeEach(async () => {
    answer.mockResolvedValue({ statusId: 200, messager: 'Đã gửi' });
    await Insert(taskList, [{ shopId, reportId, taskDone: 0 }]);
    await InsertPhotosItem({ ...photo, dataUpload: 1 });
    await InsertPhotosItem({ ...photo, dataUpload: 0 });
    await Insert(mobileRaw, [copy]);
  });

  test('the record is sent with all photos, and everything that was sent is marked', async () => {
    const { id } = await reports.itemUploaded(store, reportId);
    expect(await REPORT.UploadDataRaw(store, reportId)).toEqual({ statusId: 200, messager: 'Đã gửi' });
    expect(asked[0]?.address).toMatch(/upload\/uploadraw$/);
    expect(asked[0]?.body).toEqual({ ...copy, id, jsonPhoto: expect.any(String) });
    expect(photosSent()).toMatchObject([{ dataUpload: 1 }, { dataUpload: 0, photoPath: `/uploaded/${TODAY}/a.jpg` }]);
    expect(await marks()).toEqual([1, 1, 1, 1]);
  });

  test('what is typed during the send stays unsent', async () => {
    answer.mockImplementation(async () => {
      await reports.saveJsonData(shopId, reportId, TODAY, [{ a: 2 }]);
      return { statusId: 200 };
    });
    await REPORT.UploadDataRaw(store, reportId);
    expect(await marks()).toEqual([0, 1, 1, 1]);
  });

  test.each([
    ['a refusal', async () => ({ statusId: 400, messager: 'Quá hạn' }), { statusId: 400, messager: 'Quá hạn' }],
    ['no network', () => Promise.reject(new Error('offline')), { messager: 'offline' }],
  ])('%s marks nothing', async (_, reply, told) => {
    answer.mockImplementation(reply);
    expect(await REPORT.UploadDataRaw(store, reportId)).toEqual(told);
    expect(await REPORT.UploadDataRaw_Realtime([], store, reportId)).toEqual(told);
    expect(await marks()).toEqual([0, 1, 0, 0]);
  });

  test('nothing is sent if the database fails', async () => {
    await query('DROP TABLE mobileRaw');
    expect(await REPORT.UploadDataRaw(store, reportId)).toMatchObject({ messager: 'Lỗi dữ liệu trong máy' });
    expect(asked).toEqual([]);
  });

  test('given data is sent with the unsent photos, and the record stays unsent', async () => {
    await REPORT.UploadDataRaw_Realtime([{ b: 1 }], store, reportId);
    expect(asked[0]?.body).toEqual({ ...key, jsonData: '[{"b":1}]', jsonPhoto: expect.any(String) });
    expect(photosSent()).toMatchObject([{ dataUpload: 0 }]);
    expect(await marks()).toEqual([0, 1, 1, 1]);
    await REPORT.UploadDataRaw_Realtime({ shopId: 9 }, { shopId: 0 }, reportId);
    await REPORT.UploadDataRaw_Realtime([], { shopId: 0, auditDate: yesterday }, reportId);
    expect(asked.slice(1).map(({ body }) => body)).toEqual([
      { shopId: 9, reportId, reportDate: TODAY, jsonData: '{"shopId":9}', jsonPhoto: '[]' },
      { reportId, reportDate: yesterday, jsonData: '[]', jsonPhoto: '[]' },
    ]);
  });
});

test.each<[string, () => Promise<unknown>, Response | Error, unknown]>([
  ['a day without reports', () => REPORT.GetDataReportZalo(TODAY, 0), new Response(null, { status: 204 }), 204],
  ['a day with reports', () => REPORT.GetDataReportZalo(TODAY, 0), new Response('[{}]'), 200],
  ['a server in trouble', () => REPORT.GetDataReportZalo(TODAY, 0), new Response('[{}]', { status: 500 }), undefined],
  ['no network', () => REPORT.GetDecor(5), new Error('offline'), 404],
])('%s', async (_, ask, response, statusId) => {
  answer.mockImplementation(async () => {
    if (response instanceof Error) throw response;
    return response;
  });
  const reply = await ask();
  expect(reply).toEqual(statusId && { statusId, messager: expect.any(String), data: statusId === 200 ? [{}] : [] });
});
