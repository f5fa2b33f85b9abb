import { alertError, MessageInfo, optionConfirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import type { PhotoInfo } from '@/core/state/types';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { type Keystrokes, typeFast } from '../visitRows/typeFast';
import { getLstInstallPOP, insertInstallPOP, insertReasonPOP, uploadPOPSHOP } from './installPOP';
import { getPOPByShop, POPFollowOrder, POPMenuList, updatePOP } from './materials';
import { type POPStockRow, updateOrderPOP, updateWarehouse, uploadConfirmPOP, uploadOrderPOP } from './warehouse';

jest.mock('@/core/overlay/dialogs');
jest.mock('@/core/overlay/toasts');

const sent = jest.fn();

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  eraseDatabases();
  await UpGradeDB();
  globalThis.fetch = sent;
});

/** Without a reply, the server cannot be reached. */
const answer = (reply?: object, status = 200) =>
  reply
    ? sent.mockImplementation(async () => new Response(JSON.stringify(reply), { status }))
    : sent.mockRejectedValue(new Error('no way through'));
const body = () => JSON.parse(sent.mock.lastCall?.[1].body);
/** Undefined if no answer came. */
const became = ({ isAccepted, isLost }: Answer) => (isLost ? undefined : isAccepted);
const read = (...voices: unknown[]) => voices.map((voice) => jest.mocked(voice as jest.Mock).mock.lastCall?.[0]);

test.each<[string, object | undefined, number, unknown, string | undefined]>([
  ['a list', { statusId: 200, data: [{ menuName: 'Kho' }] }, 200, [{ menuName: 'Kho' }], undefined],
  ['a refusal', { statusId: 400, messager: 'Hết hạn' }, 200, undefined, 'Hết hạn'],
  ['an error of the server', { statusId: 500, messager: 'Lỗi', data: [] }, 500, undefined, undefined],
  ['no answer', undefined, 200, undefined, 'Error: Lỗi kết nối API'],
])('a download brings %s', async (_, reply, status, data, error) => {
  answer(reply, status);
  expect(await POPMenuList()).toEqual(data);
  expect(read(ToastError)).toEqual([error]);
});

test('orders are read with their statuses, and the header for warehouses can name a store', async () => {
  answer({ statusId: 200, data: { table: [{ orderNo: '1' }], table1: null } });
  expect(await POPFollowOrder()).toEqual({ orders: [{ orderNo: '1' }], tabs: [] });
  await getPOPByShop(55);
  expect(sent.mock.lastCall).toMatchObject([/pop\/popbyshop$/, { headers: { WarehouseId: '55' } }]);
});

test.each([
  [{ statusId: 200, messager: 'Đã huỷ' }, true, ToastSuccess, 'Đã huỷ'],
  [{ statusId: 500, messager: 'Đã giao' }, false, ToastError, 'Đã giao'],
  [undefined, undefined, ToastError, 'Lỗi dữ liệu trong máy'],
])('a change that is answered %j', async (reply, accepted, voice, text) => {
  answer(reply);
  expect(became(await updatePOP('REJECT', { orderNo: '"7"' }))).toBe(accepted);
  expect(read(voice)).toEqual([text]);
  expect(sent.mock.lastCall[1].headers).toMatchObject({ typeUpdate: 'REJECT' });
  expect(JSON.parse(body())).toEqual({ orderNo: '"7"' });
});

const stock = (popId: number, more: Partial<POPStockRow>) => ({ popId, wareHouseId: 3, ...more }) as POPStockRow;

test('only what has a quantity is ordered, and only damage is sent', async () => {
  answer([{ messager: 'Đã gửi' }]);
  const items = [0, '', 3].map((UserInput, popId) => stock(popId, { UserInput }));
  expect(became(await uploadOrderPOP(items, 3, 'guid', 'Quận 1'))).toBe(true);
  const { Details, ...order } = body();
  expect(order).toEqual({ WarehouseId: 3, Note: '', GUIID: 'guid', Address: 'Quận 1' });
  expect(JSON.parse(Details)).toEqual([
    { WarehouseId: 3, UserInput: 3, QuantityEdit: 3, QuantityDamaged: null, QuantityPickup: null, POPId: 2 },
  ]);
  for (const status of [100, 200]) {
    answer({ status, messeger: 'Đã lưu' });
    expect(await updateWarehouse([stock(1, { damagedInWarehouse: '2' }), stock(2, { damagedInWarehouse: '' })])).toBe(
      true,
    );
  }
  expect(body()).toEqual({ Details: '[{"WareHouseId":3,"POPId":1,"DamagedValue":"2"}]' });
});

test.each([
  [[{ messager: 'Đã nhận' }], true, MessageInfo, 'Đã nhận'],
  [[{ statusId: 400, messager: 'Hết hàng' }], false, alertError, 'Hết hàng'],
  [{ statusId: 400, messager: 'Từ chối' }, false, alertError, 'Từ chối'],
  [undefined, undefined, alertError, 'no way through'],
])('an order that is answered %j', async (reply, accepted, voice, text) => {
  answer(reply);
  expect(became(await uploadOrderPOP([], 1, '', ''))).toBe(accepted);
  expect(read(voice)).toEqual([text]);
  expect(await updateOrderPOP('7', [])).toBe(!!accepted);
  expect(body()).toEqual({ OrderNo: '7', Details: '{}' });
});

test('a receipt is sent with its photos', async () => {
  answer([{ messager: 'Đã nhận' }]);
  const photo = { photoPath: 'file://Photo/abc.jpg', photoDate: 20270101, photoType: '00123', accuracy: 40 };
  await uploadConfirmPOP('00123', [{ POPId: 1, QuantityPickup: '4' }], [photo as object as PhotoInfo]);
  expect(JSON.parse(body().Photos)).toMatchObject([
    { photoName: 'abc.jpg', photoPath: '/uploaded/20270101/abc.jpg', photoType: '123', accuracy: 8, reportId: -3 },
  ]);
});

const visit = { workId: 1, shopId: 5 };
const poster = { popId: 7, wareHouseId: 2, popName: 'Áp phích', groupName: 'Giấy' };
const reason = { id: 4, name: 'Đủ chỗ' };
const rows = () => getLstInstallPOP(visit);

test('a material has one row in a visit, with its quantity and reason', async () => {
  await Promise.all([
    insertInstallPOP(visit, poster, 2),
    insertReasonPOP(visit, poster, reason),
    insertInstallPOP({ ...visit, workId: 2 }, poster, 9),
  ]);
  const row = { ...visit, ...poster, reasonId: 4, reasonName: 'Đủ chỗ', upload: 0 };
  expect(await rows()).toEqual([{ ...row, installQuantity: 2 }]);
  await insertInstallPOP(visit, poster, null);
  expect(await rows()).toEqual([{ ...row, installQuantity: null }]);
});

test.each<Keystrokes>([
  ['insertInstallPOP', (count) => insertInstallPOP(visit, poster, count), 'installPOP.installQuantity'],
])('%s keeps the last of fast keystrokes', async (...operation) => expect(await typeFast(operation)).toEqual(['19']));

test('accepted rows are deleted, but not one that is changed during the send', async () => {
  await insertInstallPOP(visit, poster, 2);
  await insertReasonPOP(visit, poster, reason);
  await insertReasonPOP(visit, { popId: 8 }, reason);
  await insertInstallPOP(visit, { popId: 9 }, 1);
  answer({ status: 200, messeger: 'Quá hạn' });
  await uploadPOPSHOP(await rows(), visit);
  expect(read(alertError)).toEqual(['Quá hạn']);
  expect(await rows()).toHaveLength(3);
  sent.mockImplementation(async () => {
    await insertInstallPOP(visit, { popId: 9 }, 6);
    return new Response('{"status":100}');
  });
  await uploadPOPSHOP(await rows(), visit);
  expect(JSON.parse(body().Details)).toEqual([
    { wareHouseId: 2, popId: 7, reason: 4, installValue: 2 },
    { wareHouseId: null, popId: 9, reason: null, installValue: 1 },
  ]);
  expect(await rows()).toMatchObject([{ popId: 9, installQuantity: 6 }]);
});

test('after an unanswered send, a cleared row is deleted once the user says that the server has it', async () => {
  jest.mocked(optionConfirm).mockImplementation((_, __, [there]) => there?.action?.());
  answer();
  for (const quantity of [2, 1, null]) {
    await insertInstallPOP(visit, poster, quantity);
    await uploadPOPSHOP(await rows(), visit);
  }
  expect([await rows(), sent.mock.calls.length]).toEqual([[], 1]);
});
