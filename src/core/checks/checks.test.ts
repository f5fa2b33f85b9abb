import { fakeNetwork } from '@/platform/network/index.fake';
import { navigationRef } from '../navigation/navigation';
import { confirm, Message, MessageInfo } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';
import { type Checks, online, runChecks, type Stop } from './checks';
import { confirmAndSend } from './confirmAndSend';

jest.mock('../overlay/dialogs');
jest.mock('../overlay/toasts');

beforeEach(() => jest.clearAllMocks());
afterEach(() => fakeNetwork.set({ connected: true, reachable: true }));

const askNote = jest.fn();
const run = (...checks: Checks) => runChecks(checks, undefined, { askNote });

test('checks run in order until one stops them', async () => {
  const last = jest.fn();
  expect(
    await run(
      false,
      () => false,
      async () => undefined,
      last,
    ),
  ).toBe(true);
  expect(await run(async () => ({ text: 'why' }), last)).toBe(false);
  expect(last).toHaveBeenCalledTimes(1);
  expect(MessageInfo).toHaveBeenCalledWith('why');
});

test('a stop asks for a reason and opens another screen at once, or after the user has agreed', async () => {
  const open = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  const stop: Stop = { note: ['NOTE', 'Reason'], route: ['Report', { id: 1 }] };
  await run(() => ({ ...stop, text: 'first', by: 'question' }));
  expect(askNote).not.toHaveBeenCalled();
  jest.mocked(Message).mock.lastCall?.[2]();
  expect([askNote.mock.calls, open.mock.calls]).toEqual([[['NOTE', 'Reason']], [['Report', { id: 1 }]]]);
  await run(() => stop);
  expect(askNote).toHaveBeenCalledTimes(2);
});

test.each<[string, Record<string, unknown>, string[]]>([
  ['all is well', {}, ['check', 'send', 'reload']],
  ['a check stops', { mayGo: () => false }, []],
  ['the user says no', { agreed: false }, ['check']],
  ['there is no network', { connected: false }, ['check']],
  ['the send sees to the network', { connected: false, network: false }, ['check', 'send', 'reload']],
  ['nothing is asked', { agreed: false, question: false }, ['check', 'send', 'reload']],
])('sending when %s', async (_, { agreed = true, connected = true, ...more }, done) => {
  jest.mocked(confirm).mockResolvedValue(agreed as boolean);
  fakeNetwork.set({ connected: connected as boolean });
  const steps: string[] = [];
  const step = (name: string) => () => steps.push(name) > 0;
  await confirmAndSend({ mayGo: step('check'), send: step('send'), reload: step('reload'), ...more });
  expect(steps).toEqual(done);
});

test('a toast with a title is shown at the top', async () => {
  await run(() => ({ text: 'why', title: 'Giá', by: 'toast' }));
  expect(ToastError).toHaveBeenCalledWith('why', 'Giá', 'top');
});

test('without a network a toast says so', async () => {
  fakeNetwork.set({ connected: false });
  expect(await run(online('toast'))).toBe(false);
  expect(jest.mocked(ToastError).mock.lastCall?.[0]).toBe(
    'Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.',
  );
});
