import { firstStop } from '@/core/checks/checks';
import { dayjs, TODAY } from '@/core/format/dates';
import { optionConfirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, UpGradeDB } from '@/storage/database';
import { photos, storeList } from '@/storage/tables';
import { listChecks } from './listChecks';
import { sendMark } from './sendMark';
import { type SheetStep, sheetChecks } from './sheetChecks';

jest.mock('@/core/overlay/toasts');
jest.mock('@/core/overlay/dialogs');

const server: Record<string, object> = {};

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-7 * 60);
  eraseDatabases();
  await UpGradeDB();
  fakeNetwork.set({ connected: true, reachable: true });
  server['public/time'] = { statusId: 200, messager: dayjs().format('YYYY-MM-DD HH:mm:ss') };
  globalThis.fetch = jest.fn(async (address) => {
    const path = Object.keys(server).find((name) => String(address).endsWith(name));
    return new Response(JSON.stringify(server[path ?? '']));
  });
});

const position = { latitude: 10.7, longitude: 106.7, accuracy: 5, mocked: false, timestamp: 0 };
const day = (config: object, timeOut: string | null = null) => ({
  isStartAction: true,
  isEndAction: false,
  isShow: true,
  end: { config: JSON.stringify(config), timeOut },
});
const attend = () => Insert(photos, [{ reportId: 1, shopId: 5, photoDate: TODAY, photoType: '0' }]);

test('the store list asks for a reason when the day ends without attendance', async () => {
  const end = { code: 'Z' as const, info: day({ isNoteStop: '1' }), position, locate: jest.fn() };
  expect(await firstStop(listChecks, { ...end, position: undefined })).toMatchObject({
    text: 'Chưa lấy đuọc vị trí, vui lòng thử lại sau vài giây',
  });
  const reason = { note: ['NOTE', 'Nhập lí do chưa check In/Out Shop'] };
  expect(await firstStop(listChecks, end)).toEqual(reason);
  expect(await firstStop(listChecks, { ...end, code: '1' })).toBeUndefined();
  expect(await firstStop(listChecks, { ...end, info: day({}) })).toBeUndefined();
  await attend();
  expect(await firstStop(listChecks, end)).toBeUndefined();
  fakeNetwork.set({ connected: false });
  expect(await firstStop(listChecks, end)).toMatchObject({ text: expect.stringMatching('Không có kết nối mạng') });
});

const planned = '2027-01-05T17:30:00';
const early = day({ isNoteEarlyStop: 1 }, planned);
const askEarly = /^Bạn kết thúc thời gian làm việc trước 17:30, Vui lòng nhập lí do/;
const checkOut = (timeCheckOut: string | null, isCheckTimeOut = 1) => ({
  statusId: 200,
  data: [{ timeCheckOut, isCheckTimeOut }],
});

test.each<[string, Partial<SheetStep>, RegExp | undefined, object?]>([
  ['no address', { address: '' }, /địa chỉ hiện tại/],
  ['no position', { position: { ...position, latitude: 0 } }, /vị trí hiện tại/],
  ['no attendance', { info: day({ isNoteStop: 1 }) }, /Chưa hoàn thành chấm công/],
  ['no attendance, at the start', { info: day({ isNoteStop: 1 }), code: '1' }, undefined],
  ['no attendance, with a reason', { info: day({ isNoteStop: 1 }), notes: { note: 'ốm' } }, undefined],
  ['a minute early', { info: early }, askEarly, checkOut('2027/01/05 17:28:59')],
  ['half a minute early', { info: early }, undefined, checkOut('2027/01/05 17:29:30')],
  ['early, with a reason', { info: early, notes: { noteEarly: 'ốm' } }, undefined, checkOut('2027/01/05 12:00:00')],
  ['early where that is allowed', { info: early }, undefined, checkOut('2027/01/05 12:00:00', 0)],
  ['no check-out', { info: early }, undefined, checkOut(null)],
  ['no planned end', { info: day({ isNoteEarlyStop: 1 }) }, undefined, checkOut('2027/01/05 12:00:00')],
])('the status sheet with %s', async (_, change, text, reply = checkOut(null)) => {
  server['attendants/validTime'] = reply;
  const step: SheetStep = { code: 'Z', info: day({}), position, address: '1 Lê Lợi', notes: {}, ...change };
  const stop = await firstStop(sheetChecks, step);
  if (text) expect(stop?.text).toMatch(text);
  else expect(stop).toBeUndefined();
});

test('the day can end if the server refuses to name the last check-out', async () => {
  server['attendants/validTime'] = { statusId: 400, messager: 'Không được' };
  const step: SheetStep = { code: 'Z', info: early, position, address: '1 Lê Lợi', notes: {} };
  expect(await firstStop(sheetChecks, step)).toBeUndefined();
  expect(ToastError).toHaveBeenCalledWith('Lỗi: Không được', 'Lỗi dữ liệu', 'top');
});

const failed = { statusId: 500 };
const storesWith = (timeIn: number) => ({ products: [], storeList: [{ shopCode: '1', timeIn }, { shopCode: 'Z' }] });

test.each([
  ['that was lost but arrived is not sent again', [failed], [storesWith(20270102080000)], [true], 1],
  ['that did not arrive is sent again', [failed, { statusId: 200 }], [storesWith(0)], [false, true], 2],
  ['that may have arrived is looked for first', [failed], [failed, storesWith(20270102080000)], [false, true], 1],
  ['that may have arrived is sent again only if the user agrees', [failed], [failed], [false, false], 1],
  ['is still uncertain after an empty list', [failed], [{ products: [], storeList: [] }], [false, false], 1],
  ['that was refused is sent again at once', [{ statusId: 400 }], [], [false, false], 2],
])('a start %s', async (_, replies, stores, outcomes, sends) => {
  await Insert(storeList, storesWith(0).storeList);
  jest.mocked(optionConfirm).mockImplementation((_, __, buttons) => buttons.at(-1)?.action?.());
  const asked = jest.mocked(globalThis.fetch);
  const paths = () => asked.mock.calls.map(([address]) => String(address));
  asked.mockImplementation(async (address) => {
    const list = String(address).endsWith('starttopwork') ? replies : String(address).endsWith('masterdata') && stores;
    return new Response(JSON.stringify((list && (list.length > 1 ? list.shift() : list[0])) || failed));
  });
  const found = [];
  for (const _ of outcomes) found.push(await sendMark({ shopCode: '1', position }));
  expect(found).toEqual(outcomes);
  expect(paths().filter((path) => path.endsWith('starttopwork'))).toHaveLength(sends);
  expect(jest.mocked(ToastSuccess).mock.calls.length).toBe(outcomes.filter(Boolean).length);
});

test('two screens that start the day at the same time send one start and show one message', async () => {
  await Insert(storeList, storesWith(0).storeList);
  server['attendants/starttopwork'] = { statusId: 200, messager: '20270102080000' };
  const mark = () => sendMark({ shopCode: '1', position });
  expect(await Promise.all([mark(), mark()])).toEqual([true, true]);
  expect([jest.mocked(globalThis.fetch).mock.calls.length, jest.mocked(ToastSuccess).mock.calls.length]).toEqual([
    1, 1,
  ]);
});
