import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
import { keyValue } from '../keyValue';
import type { PushData, PushHandlers, PushMessage } from './types';

export const pushToken = async (): Promise<string> => (await Notifications.getDevicePushTokenAsync()).data;

export function onTokenRefresh(listener: (token: string) => void) {
  const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
  return () => subscription.remove();
}

function read({ date, request }: Notifications.Notification): PushMessage {
  const { title, body } = request.content;
  const trigger = request.trigger && 'type' in request.trigger && request.trigger.type === 'push' && request.trigger;
  const data = ((trigger && (trigger.remoteMessage?.data ?? trigger.payload)) || request.content.data) as PushData;
  return {
    // Android gives no title and body for a message that was tapped in the notification tray, so the server repeats
    // them in the data.
    notification: { title: title ?? data?.title, body: body ?? data?.body },
    // Android reports milliseconds, or 0 for an unknown time, and an iPhone seconds.
    sentTime: (date < 1e11 ? date * 1000 : date) || undefined,
    data,
  };
}

const tappedRecord = 'PUSH_TAPPED';

/**
 * Returns whether the user has just tapped this message. When Android starts an application again that it has ended in
 * the background, it repeats the tap of the first start, perhaps hours later.
 */
async function isNewTap({ date, request }: Notifications.Notification) {
  const tap = `${date} ${request.identifier}`;
  const known = (await keyValue.get(tappedRecord))?.split('\n') ?? [];
  if (known.includes(tap)) return false;
  await keyValue.set(tappedRecord, [tap, ...known.slice(0, 19)].join('\n'));
  return true;
}

/** Calls `then` with the tapped message, or with null if there is none or the tap is a repeated one. */
async function withTap(
  response: Notifications.NotificationResponse | null,
  then: (tapped: PushMessage | null) => void,
) {
  const isNew = response && (await isNewTap(response.notification).catch(() => true));
  then(isNew ? read(response.notification) : null);
}

export function registerPush(handlers: PushHandlers) {
  const start = Notifications.getLastNotificationResponse();
  // A restart of the application is not a new tap.
  Notifications.clearLastNotificationResponse();
  void withTap(start, handlers.initial);
  const subscriptions = [
    Notifications.addNotificationResponseReceivedListener(
      (response) => void withTap(response, (message) => message && handlers.opened(message)),
    ),
    Notifications.addNotificationReceivedListener((notification) =>
      handlers[AppState.currentState === 'active' ? 'foreground' : 'background'](read(notification)),
    ),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
