import * as Notifications from 'expo-notifications';
import { AppState } from 'react-native';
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

export function registerPush(handlers: PushHandlers) {
  const start = Notifications.getLastNotificationResponse();
  // A restart of the application is not a new tap.
  Notifications.clearLastNotificationResponse();
  handlers.initial(start && read(start.notification));
  const subscriptions = [
    Notifications.addNotificationResponseReceivedListener(({ notification }) => handlers.opened(read(notification))),
    Notifications.addNotificationReceivedListener((notification) =>
      handlers[AppState.currentState === 'active' ? 'foreground' : 'background'](read(notification)),
    ),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
