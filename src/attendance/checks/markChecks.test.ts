import { firstStop } from '@/core/checks/checks';
import { MessageInfo } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { MenuItem, PhotoInfo } from '@/core/state/types';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { editMark } from '@/storage/display/editMark';
import { menulist, photos, sellOut, storeList, taskList } from '@/storage/tables';
import { storeSettings } from '@/storage/visits/storeSettings';
import { markChecks } from './markChecks';
import type { MarkStep } from './step';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const workDate = 20270104;
const visit = { shopId: 5, workId: 1, workDate, workStatus: 1 };
const store = {
  shopId: 5,
  latitude: 10,
  longitude: 106,
  imageUrl: 'a.jpg',
  timeIn: '2027-01-04T08:00:00',
  timeOut: '2027-01-04T17:30:00',
};
const mark = (photoTime: number) => ({ photoTime }) as PhotoInfo;
const showTasks = jest.fn();

/** Returns what stops a mark: the text, and the kind and title of the note that is asked for. */
async function stopOf(markIndex: number, time: string, config: object, more: Partial<MarkStep> = {}) {
  jest.setSystemTime(new Date(`2027-01-04T${time}`));
  const settings = storeSettings({ config: JSON.stringify(config) });
  const step = { markIndex, marks: [], store, visit, settings, openReport: jest.fn(), showTasks, ...more };
  const stop = await firstStop(markChecks, step);
  return stop && [stop.text, ...(stop.note ?? [])];
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.useFakeTimers({ advanceTimers: true });
  jest.spyOn(console, 'log').mockReturnValue();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-420);
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = async () => new Response('{"statusId":"200","data":[{"isCheckTimeIn":0,"isCheckTimeOut":1}]}');
});
afterEach(() => jest.useRealTimers());

const late = (time: string) => `Bạn đang checkIn trễ ${time} so với thời gian làm việc là 08:00. Vui lòng nhập ghi chú`;
const early = 'Bạn đang checkOut sớm 01:05 so vơi thời gian làm việc là 17:30. Vui lòng nhập ghi chú lý do';
const server = 'Bạn đang "CHECK IN" trễ 1 phút so với thời gian làm việc là 08:00.';
const byServer = { constraintLate: 15, checkFirstShop: 1 };

test.each<[string, number, string, object, unknown]>([
  ['a store without rules', 0, '12:00:00', {}, undefined],
  ['in time to the second', 0, '08:15:00', { constraintLate: 15 }, undefined],
  ['late', 0, '08:15:30', { constraintLate: '15' }, [late('00:15'), 'NOTE', 'Nhập lý do checkIn trễ']],
  ['late, and only the check-in asks', 0, '18:00:00', { constraintLate: 15, notNoteLate: 3 }, [late('10:00'), 'NOTE']],
  ['the second check-in is never late', 2, '12:00:00', { constraintLate: 15, numberAtt: 4 }, undefined],
  ['early', 1, '16:25:00', { constraintLate: 15 }, [early, 'NOTE', 'Nhập lý do checkout sớm']],
  ['only the last check-out is early', 1, '12:00:00', { constraintLate: 15, numberAtt: 4 }, undefined],
  ['the server counts whole minutes', 0, '08:15:59', byServer, undefined],
  ['late by the server', 2, '08:16:00', byServer, [server, 'NOTE', 'Nhập lý do CHECK IN trễ']],
  ['the server does not mind an early check-out', 1, '12:00:00', byServer, undefined],
  ['a voluntary note', 0, '07:00:00', { shopNote: 1 }, [undefined, 'SHOPNOTE', 'Nhập ghi chú (Nếu có)']],
  ['the state of the store', 1, '18:00:00', { noteKPI: 1 }, [undefined, 'NOTEKPI', 'Tình trạng cửa hàng']],
])('%s', async (_, markIndex, time, config, expected) => {
  const found = await stopOf(markIndex, time, config);
  if (!expected) return expect(found).toBeUndefined();
  const [text, ...note] = expected as (string | undefined)[];
  expect(found?.[0] ?? '').toContain(text ?? '');
  expect(found?.slice(1)).toEqual(expect.arrayContaining(note));
});

test('the user is only told about a late check-in that needs no reason', async () => {
  expect(await stopOf(0, '09:05:00', { constraintLate: 15, notNoteLate: 1 })).toBeUndefined();
  expect(MessageInfo).toHaveBeenCalledWith('Bạn đang checkIn trễ 01:05 so với thời gian làm việc 08:00.');
});

test('a server that does not answer lets the mark pass', async () => {
  globalThis.fetch = () => Promise.reject(new Error('down'));
  expect(await stopOf(0, '12:00:00', byServer)).toBeUndefined();
  expect(ToastError).toHaveBeenCalledWith('Lỗi: down', 'Lỗi dữ liệu', 'top');
});

test.each([
  ['20 minutes', { constraintCOMinute: 30, noteCO: 1 }, ['Tổng thời gian ghé thăm dưới 30 phút.']],
  ['20 minutes, with a reason', { constraintCOMinute: 30 }, [expect.any(String), 'NOTE', 'Ghi chú thời gian ghé thăm']],
  ['long enough', { constraintCOMinute: 20 }, undefined],
])('a visit of %s', async (_, config, expected) => {
  expect(await stopOf(1, '18:20:00', config, { marks: [mark(20270104180000)] })).toEqual(expected);
});

test('reports that are not done prevent the last check-out, or the user is asked for a reason', async () => {
  const report = (id: number) => ({ id, menuNameVN: `R${id}`, byShop: 1, SortList: id });
  await Insert(menulist, [report(1), report(2), report(3), report(4)]);
  const task = (reportId: number, taskDone: number) => ({ shopId: 5, reportId, taskDone });
  await Insert(taskList, [task(1, 1), task(2, 0), task(3, 2), { ...task(3, 0), shopId: 6 }]);

  expect(await stopOf(1, '18:00:00', { numberAtt: 4, checkNumberAtt: 1 })).toBeUndefined();
  expect(await stopOf(1, '18:00:00', {}, { visit: { ...visit, workStatus: 0 } })).toBeUndefined();
  expect(await stopOf(1, '18:00:00', { noteReport: 1 })).toEqual([
    undefined,
    'NOTEREPORT',
    'Lý do không làm báo cáo R2',
  ]);
  const settings = storeSettings({ config: '{}' });
  const step: MarkStep = {
    markIndex: 1,
    marks: [],
    store,
    visit,
    settings,
    openReport: jest.fn(),
    showTasks,
  };
  (await firstStop(markChecks, step))?.next?.();
  expect(showTasks.mock.lastCall?.[0].map(({ id }: MenuItem) => id)).toEqual([2, 1, 3, 4]);
});

test('the user has to stop editing the display of a store before the check-out there', async () => {
  await Insert(menulist, [{ id: 128, menuNameVN: 'Trưng bày', byShop: 1, SortList: 1 }]);
  await editMark.set(6);
  expect(await stopOf(1, '18:00:00', { checkEditDisplay: 1 })).toBeUndefined();
  await editMark.set(store.shopId);
  expect(await stopOf(1, '18:00:00', { checkEditDisplay: 1 })).toEqual([
    'Vui lòng thoát chế độ "Chỉnh sửa" trong Trưng bày trước khi Checkout',
  ]);
  await editMark.remove(store.shopId);
});

test('sales must be entered and sent before the check-out', async () => {
  expect(await stopOf(1, '18:00:00', { shopSO: 1 })).toEqual([expect.stringMatching(/^Vui lòng nhập sellout/)]);
  await Insert(sellOut, [
    { workId: 1, upload: 1 },
    { workId: 2, upload: 0 },
  ]);
  expect(await stopOf(1, '18:00:00', { shopSO: 1 })).toBeUndefined();
  await Insert(sellOut, [{ workId: 1, upload: 0 }]);
  expect(await stopOf(1, '18:00:00', { shopSO: 1 })).toEqual([expect.stringMatching(/chưa gửi lên hết/)]);
});

test('a check-in is refused while another store still needs its check-out', async () => {
  const row = (shopId: number) => ({
    shopId,
    shopCode: `S${shopId}`,
    shopName: `Store ${shopId}`,
    auditDate: workDate,
  });
  await Insert(storeList, [row(5), row(6), row(7)]);
  const photo = (shopId: number, photoType: string) => ({ shopId, photoType, reportId: 1, photoDate: workDate });
  await Insert(photos, [photo(5, '0'), photo(6, '0'), photo(6, '1'), photo(7, '0')]);
  expect(await stopOf(0, '08:00:00', { shopNotCO: 1 })).toEqual([expect.stringContaining('checkout cửa hàng Store 7')]);
});

test.each([
  ['of today', 1, { imageUrl: 'uploaded/20270104/a.jpg' }, true],
  ['of yesterday', 1, { imageUrl: 'uploaded/20270103/a.jpg' }, false],
  ['of any day', 2, {}, true],
  ['without a position', 2, { latitude: 0 }, false],
  ['that is missing', 2, { imageUrl: null }, false],
])('rule for a store picture %s', async (_, overviewIMG, more, passes) => {
  const found = await stopOf(0, '08:00:00', { overviewIMG }, { store: { ...store, ...more } });
  expect(found === undefined).toBe(passes);
});
