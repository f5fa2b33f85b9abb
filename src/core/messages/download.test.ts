import { keyValue } from '@/platform/keyValue';
import { fakeNetwork } from '@/platform/network/index.fake';
import { CreateDb } from '@/storage/database';
import { fetchDataNotify, GetNotificationList } from './download';
import { getDataNotify, makeReadAllNotify, readNotifyUpdate } from './store';

const sent = jest.fn();
const answers = (reply: unknown) => sent.mockImplementation(async () => Response.json(reply));
const cursors = () => sent.mock.calls.map(([, { headers }]) => headers.LastId);
const seen = async () => (await getDataNotify()).map((row) => [row.id, row.seen]);

let employee = 0;
beforeEach(async () => {
  globalThis.fetch = sent.mockReset();
  jest.spyOn(console, 'log').mockReturnValue();
  fakeNetwork.set({ connected: true, reachable: true });
  await keyValue.set('EmployeeId', String(++employee));
  await CreateDb(employee);
});

const notice = (id: number, typeReport: string | null = 'Notice') => ({ id, title: 'T', typeReport });

test('overlapping downloads store each message once, and the next download starts after the latest', async () => {
  answers([notice(3), notice(1), notice(2, 'Payslip'), notice(4, null)]);
  await Promise.all([GetNotificationList(), fetchDataNotify()]);
  answers([notice(3), notice(5)]);
  await GetNotificationList();
  expect(cursors()).toEqual(['0', '0', '4']);
  expect(await seen()).toEqual([
    [5, null],
    [3, null],
    [1, null],
  ]);
  await readNotifyUpdate(3);
  expect((await seen())[1]).toEqual([3, 1]);
  await makeReadAllNotify();
  expect(new Set((await seen()).map(([, value]) => value))).toEqual(new Set([1]));
});

test.each([
  ['a refusal', () => answers({ statusId: 500 }), [{ statusId: 500 }], 1],
  ['no reply', () => sent.mockRejectedValue(new TypeError('offline')), [], 1],
  ['no network', () => fakeNetwork.set({ connected: false, reachable: false }), [], 0],
])(
  '%s stores nothing and ends both downloads, each with its own rule for calling back',
  async (_, happens, told, requests) => {
    happens();
    const done = jest.fn();
    await fetchDataNotify(done);
    expect(done.mock.calls.flat()).toEqual(told);
    expect(sent).toHaveBeenCalledTimes(requests);
    await GetNotificationList(done);
    expect(done.mock.calls.length).toBe(told.length + 1);
    expect(await getDataNotify()).toEqual([]);
  },
);

test('messages that arrive after a sign-out are not given to the next employee', async () => {
  sent.mockImplementation(async () => {
    await keyValue.set('EmployeeId', String(++employee));
    await CreateDb(employee);
    return Response.json([notice(1)]);
  });
  await GetNotificationList();
  expect(await getDataNotify()).toEqual([]);
});
