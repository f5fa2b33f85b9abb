import { waitFor } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { fakeApp } from '../appState/index.fake';
import { keyValue } from '../keyValue';
import { onTokenRefresh, pushToken, registerPush } from './index.ts';

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ tokenFor: async (appleToken: string) => `firebase-${appleToken}` }),
}));
jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: async () => ({ data: '1f' }),
  addPushTokenListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

const trigger = { type: 'push' };
const texts = { type: 'REQUEST', shopId: '12', title: 'Trưng bày', body: 'Gửi lại' };
const aps = { alert: { title: 'Trưng bày', body: 'Gửi lại' } };

beforeEach(() => {
  opened.mockClear();
  return keyValue.clear();
});

const opened = jest.fn();

/** Starts the application with the tapped message, and returns what it gets. */
const startWith = (notification?: object) => {
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue((notification && { notification }) as never);
  return new Promise((initial) => {
    registerPush({ initial, opened, background: jest.fn(), foreground: jest.fn() });
  });
};

test.each([
  ['Android', { content: { title: 'Trưng bày', data: texts }, trigger }],
  ['an iPhone', { content: aps.alert, trigger: { ...trigger, payload: { ...texts, aps } } }],
])('a message tapped in the notification tray of %s keeps its texts and its time', async (_, request) => {
  expect(await startWith({ date: 1_800_000_000_000, request })).toMatchObject({
    notification: { title: 'Trưng bày', body: 'Gửi lại' },
    sentTime: 1_800_000_000_000,
    data: { type: 'REQUEST', shopId: '12' },
  });
});

const message = (identifier: string) => ({ date: 0, request: { identifier, content: { data: texts }, trigger } });

/** Taps a message while the application is running. */
function tap(id: string) {
  const [hear] = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall ?? [];
  hear?.({ notification: message(id) } as never);
}

test('a tap that Android repeats after it has ended the application counts only once', async () => {
  expect(await startWith(message('1'))).toMatchObject({ data: texts });
  expect(await startWith(message('1'))).toBeNull();
  expect(await startWith(message('2'))).toMatchObject({ data: texts });

  for (const id of ['1', '3']) tap(id);
  await waitFor(() => expect(opened).toHaveBeenCalled());
  expect(opened).toHaveBeenCalledTimes(1);
});

test('a return that restarts the application opens the tapped message after the restart', async () => {
  await startWith();
  fakeApp.go('background');
  tap('1');
  expect(await startWith()).toMatchObject({ data: texts });
  tap('2');
  expect(opened).not.toHaveBeenCalled();
  fakeApp.go('active');
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  expect(await startWith()).toBeNull();
});

test('an iPhone gives the server tokens to which Firebase can send', async () => {
  expect(await pushToken()).toBe('firebase-1f');
  const hear = jest.fn();
  onTokenRefresh(hear);
  jest.mocked(Notifications.addPushTokenListener).mock.lastCall?.[0]({ type: 'ios', data: '2f' });
  await waitFor(() => expect(hear).toHaveBeenCalledWith('firebase-2f'));
});
