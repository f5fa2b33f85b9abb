import * as Notifications from 'expo-notifications';
import { registerPush } from './index.ts';

jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  addNotificationReceivedListener: jest.fn(),
}));

const trigger = { type: 'push' };
const texts = { type: 'REQUEST', shopId: '12', title: 'Trưng bày', body: 'Gửi lại' };
const aps = { alert: { title: 'Trưng bày', body: 'Gửi lại' } };

test.each([
  ['Android', 1_800_000_000_000, { content: { title: 'Trưng bày', data: texts }, trigger }],
  ['an iPhone', 1_800_000_000, { content: aps.alert, trigger: { ...trigger, payload: { ...texts, aps } } }],
])('a message tapped in the notification tray of %s keeps its texts and its time', (_, date, request) => {
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue({ notification: { date, request } } as never);
  const initial = jest.fn();
  registerPush({ initial, opened: jest.fn(), background: jest.fn(), foreground: jest.fn() });
  expect(initial.mock.calls).toMatchObject([
    [
      {
        notification: { title: 'Trưng bày', body: 'Gửi lại' },
        sentTime: 1_800_000_000_000,
        data: { type: 'REQUEST', shopId: '12' },
      },
    ],
  ]);
});
