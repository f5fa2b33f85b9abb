import { alertError, alertNotify } from '@/core/overlay/dialogs';
import * as requests from './storeRequests';

jest.mock('@/core/overlay/dialogs');

const sent = jest.fn();
const hear = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockReturnValue();
  globalThis.fetch = sent;
});

const answer = (reply: object | undefined, status = 200) =>
  reply
    ? sent.mockResolvedValue(new Response(JSON.stringify(reply), { status }))
    : sent.mockRejectedValue(new Error('no way through'));

const { GetStoreInfo, GetListConfirmStore, CreateItemStore, ConfirmNewStore } = requests;
const lists = { info: () => GetStoreInfo(5, hear), waiting: () => GetListConfirmStore(hear) };
const posts = { create: () => CreateItemStore({ shopId: 5 }, '', hear), decide: () => ConfirmNewStore([], '', hear) };

test.each<[keyof typeof lists | keyof typeof posts, object | undefined, unknown[][], string | undefined]>([
  ['info', { statusId: '200', data: [{ shopId: 5 }] }, [[[{ shopId: 5 }]]], undefined],
  ['info', { statusId: 400, messeger: 'Không được' }, [], 'Không được'],
  ['info', undefined, [], 'Error: no way through'],
  ['waiting', { statusId: 500, messager: 'Lỗi', data: [{ id: 1 }] }, [[[{ id: 1 }]]], 'Lỗi'],
  ['waiting', { data: [{ id: 1 }] }, [[[{ id: 1 }]]], undefined],
  ['waiting', { statusId: 204 }, [[undefined]], undefined],
  ['waiting', undefined, [], 'Error: no way through'],
  ['create', { status: 500, messeger: 'Lỗi' }, [[{ status: 500, messeger: 'Lỗi' }]], undefined],
  ['create', undefined, [], 'Error: no way through'],
  ['decide', { status: 200, messeger: 'Đã duyệt' }, [[true]], undefined],
  ['decide', undefined, [[false]], 'Error: no way through'],
  ['decide', { status: 500, messeger: 'Lỗi' }, [], 'Lỗi'],
])('%s, answered %j', async (name, reply, heard, error) => {
  answer(reply);
  await { ...lists, ...posts }[name]();
  expect(hear.mock.calls).toEqual(heard);
  expect(jest.mocked(alertError).mock.calls).toEqual(error ? [[error]] : []);
  expect(jest.mocked(alertNotify).mock.calls.length).toBe(name === 'decide' && !error ? 1 : 0);
});

test('the stores in charge are returned with any status of the reply, but not after an HTTP error', async () => {
  answer({ statusId: 204 });
  expect(await requests.GetShopManager()).toEqual({ statusId: 204 });
  answer({ statusId: 200 }, 401);
  expect(await requests.GetShopManager()).toEqual({ statusId: 500, messager: 'lỗi kết nối' });
});
