import { TODAY } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { Insert, query, UpGradeDB } from '../database';
import { photos, storeList, workResults } from '../tables';
import { AttendantAPI } from './AttendantAPI';
import { ATTENDANT_API } from './workDay';

jest.mock('@/core/overlay/toasts', () => ({ ToastError: jest.fn() }));

const sent = jest.fn();
const answers = (reply: unknown) => sent.mockImplementation(async () => new Response(JSON.stringify(reply)));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  await keyValue.clear();
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = sent.mockRejectedValue(new Error('no way through'));
});

const mark = (shopId: number, photoType: string, photoDate: number = TODAY, more = {}) => ({
  reportId: 1,
  shopId,
  photoType,
  photoDate,
  dataUpload: 0,
  ...more,
});

describe('marks from the server', () => {
  const sync = () => AttendantAPI.SyncFromServer({ shopId: 0, workDate: TODAY });

  test('two syncs at once store each mark once, and a known mark keeps its own photo', async () => {
    await Insert(photos, [
      mark(5, '0', TODAY, { photoPath: 'file://own.jpg', photoTime: 1, photoFullTime: '08:00' }),
      mark(5, '0', TODAY, { reportId: 9 }),
    ]);
    answers({
      statusId: 200,
      data: [
        { ...mark(5, '0'), id: 900, photoPath: '/uploaded/x.jpg', photoTime: 2, dataUpload: 1, fileUpload: 1 },
        { ...mark(5, '1'), reportId: undefined, id: 1, photoPath: '/uploaded/y.jpg', dataUpload: 1 },
      ],
    });
    await Promise.all([sync(), sync()]);
    const first = { reportId: 1, photoType: '0', photoTime: null, photoFullTime: null };
    expect(
      await query('SELECT id, reportId, photoType, photoPath, photoTime, photoFullTime, dataUpload FROM photos'),
    ).toEqual([
      { id: 1, ...first, photoPath: 'file://own.jpg', photoTime: 2, photoFullTime: '08:00', dataUpload: 1 },
      { id: 2, ...first, reportId: 9, photoPath: null, dataUpload: 0 },
      { id: 3, ...first, photoType: '1', photoPath: '/uploaded/y.jpg', dataUpload: 1 },
    ]);
  });

  test.each([undefined, { statusId: 200, data: {} }])(
    'the hour of the sync is saved even after the reply %j',
    async (reply) => {
      if (reply) answers(reply);
      await sync();
      expect(await keyValue.get('ATTENDANT')).toMatch(/^\d\d$/);
      expect(await query('SELECT id FROM photos')).toEqual([]);
    },
  );
});

test('which marks a store has, which stores wait for their check-out, and what was not sent', async () => {
  await Insert(storeList, [
    ...[1, 2, 3].map((shopId) => ({ shopId, shopCode: `S${shopId}`, shopName: `Store ${shopId}`, auditDate: TODAY })),
    { shopId: 0, shopCode: '1', auditDate: TODAY },
    { shopId: 4, shopCode: 'S4', auditDate: 20200101 },
  ]);
  await Insert(workResults, [{ shopId: 2, workDate: 20200101, shopName: 'Old name' }]);
  expect(await AttendantAPI.checkHaveAttendant()).toBe(false);
  await Insert(photos, [
    ...['10', '2', '0'].map((type) => mark(1, type, TODAY, { dataUpload: 1 })),
    mark(2, '0', 20200101, { dataUpload: null }),
    mark(2, '0', 20990101),
  ]);
  expect(await AttendantAPI.checkHaveAttendant()).toBe(true);
  const types = (await AttendantAPI.GetAttendant({ shopId: 1 }, TODAY)).map(({ photoType }) => photoType);
  expect(types).toEqual(['0', '2', '10']);
  expect(await AttendantAPI.countAttShopNotFinish({ shopId: 3, workDate: TODAY })).toEqual([
    { shopId: 1, shopCode: 'S1', shopName: 'Store 1', countImage: 3 },
    { shopId: 2, shopCode: 'S2', shopName: 'Store 2', countImage: 0 },
  ]);
  expect(await AttendantAPI.checkErrorAttendant(TODAY)).toMatchObject([{ photoDate: 20200101, shopName: 'Old name' }]);
});

test('the day starts once the server says so', async () => {
  await Insert(storeList, [
    { shopCode: '1', timeIn: 0 },
    { shopCode: 'Z', timeIn: 0 },
  ]);
  const start = () => AttendantAPI.StartStopWork({ shopCode: '1', address: '1 Lê Lợi' });
  const times = () => query('SELECT timeIn, address FROM storeList');
  const open = { timeIn: 0, address: null };
  expect(await start()).toMatchObject({ isLost: true, text: 'Lỗi Api' });
  answers({ statusId: 400, messager: 'no' });
  expect(await start()).toMatchObject({ isAccepted: false, isLost: false, text: 'no' });
  expect(await times()).toEqual([open, open]);
  answers({ statusId: 200, messager: '20270101080000' });
  await start();
  expect(await times()).toEqual([{ timeIn: 20270101080000, address: '1 Lê Lợi' }, open]);
  expect(JSON.parse(JSON.parse(sent.mock.lastCall[1].body))).toEqual({ shopCode: '1', address: '1 Lê Lợi' });
});

test.each([
  [{ statusId: '200', data: [{ isCheckTimeIn: 1 }] }, [{ isCheckTimeIn: 1 }]],
  [{ statusId: 200, data: [] }, [{}]],
  [{ statusId: 400, messager: 'Quá giờ' }, [{}, 'Lỗi: Quá giờ']],
  [undefined, [{}, 'Lỗi: no way through']],
])('the clock rule after %j', async (reply, told) => {
  if (reply) answers(reply);
  const callback = jest.fn();
  await ATTENDANT_API.validTimeAttendant('IN', callback);
  expect(callback.mock.calls).toEqual([told]);
});

const found = { formatted_address: '1 Lê Lợi', geometry: { location: { lat: 10, lng: 106 } } };
const none = 'Không xác định';

test.each([
  [{ results: [found] }, { address: '1 Lê Lợi', location: { lat: 10, lng: 106 } }, '1 Lê Lợi'],
  [{ results: [{}] }, { address: none, location: {} }, none],
  [{}, { address: none, location: {} }, none],
])('a place from %j', async (content, place, address) => {
  answers({ statusCode: 200, content: JSON.stringify(content) });
  const hear = jest.fn();
  await AttendantAPI.LocationFromAddress('1 Lê "Lợi"', hear, jest.fn());
  expect(hear).toHaveBeenCalledWith(place);
  expect(JSON.parse(sent.mock.lastCall[1].body)).toBe('1 Lê "Lợi"');
  expect(await AttendantAPI.GetAddressbyGeo('10,106')).toBe(address);
});

test.each([{ statusCode: 200 }, { status: 'OK' }])('the parts of an address from %j', async (status) => {
  const address_components = ['1', 'Lê Lợi', 'Quận 1', 'Hồ Chí Minh'].map((long_name) => ({ long_name }));
  answers({ ...status, content: JSON.stringify({ results: [{ ...found, address_components }] }) });
  const hear = jest.fn();
  await AttendantAPI.GetAddressByGeo('10,106', hear);
  expect(hear).toHaveBeenCalledWith('1 Lê Lợi', 'Hồ Chí Minh');
  expect(JSON.parse(sent.mock.lastCall[1].body)).toBe('10,106');
});

test('no place without an answer', async () => {
  const hear = jest.fn();
  for (const answer of [undefined, { statusCode: 500 }, { statusCode: 200, content: '<html>' }]) {
    if (answer) answers(answer);
    await AttendantAPI.LocationFromAddress('x', fail, hear);
    await AttendantAPI.DataWaysFromLocation({ locationStart: '1,1', locationEnd: '2,2', vehicle: 'DRIVING' }, fail);
    expect(await AttendantAPI.GetAddressbyGeo('10,106')).toBe(none);
  }
  expect(hear.mock.calls).toEqual([[none], [none], [none]]);
  expect(jest.mocked(ToastError).mock.calls).toEqual([['no way through']]);
});

const fail = () => {
  throw new Error('nobody expected this call');
};
