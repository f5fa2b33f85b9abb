import { requireOptionalNativeModule } from 'expo';
import * as Notifications from 'expo-notifications';
import { recordIn } from '@/core/format/read';
import { URLDEFAULT } from '@/editions/config';
import { appState, onAppState } from '../appState';
import { device } from '../device';
import { keyValue } from '../keyValue';
import type { PushData, PushHandlers, PushMessage } from './types';

/** Only in builds for iPhones that have Firebase's settings: their server sends through Firebase. */
const firebase = requireOptionalNativeModule<{ tokenFor(appleToken: string): Promise<string> }>('FirebaseToken');

/** An iPhone has a token of Apple's push service, for which Firebase gives out one of its own. */
const forServer = async (token: string) => (firebase ? firebase.tokenFor(token) : token);

/**
 * Only `npm start` sets this variable, for the demonstration's own server. That accepts any token, and builds for it
 * mostly have no push service, without which many editions refuse to sign in.
 */
const isDemonstration = __DEV__ && process.env.EXPO_PUBLIC_FIELD_SERVER === URLDEFAULT;

export const pushToken = async () =>
  isDemonstration ? device.uniqueId() : forServer((await Notifications.getDevicePushTokenAsync()).data);

export function onTokenRefresh(listener: (token: string) => void) {
  const subscription = Notifications.addPushTokenListener(({ data }) => {
    forServer(data)
      .then(listener)
      .catch((error) => console.log(`push token: ${error}`));
  });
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
    // Android reports 0 for an unknown time.
    sentTime: date || undefined,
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

/** The tapped message, or null if there is none or the tap is a repeated one. */
async function tapped(notification?: Notifications.Notification | null): Promise<PushMessage | null> {
  const isNew = notification && (await isNewTap(notification).catch(() => true));
  return isNew ? read(notification) : null;
}

const openedRecord = 'PUSH_OPENED';

/**
 * Waits until the application is in front. A return in another hour restarts it, which would lose the tapped message,
 * so the message is stored first, for the next start.
 */
async function comeBack(notification: Notifications.Notification) {
  await keyValue.set(openedRecord, JSON.stringify(notification)).catch((error) => console.log(`tap: ${error}`));
  if (appState() === 'active') return;
  await new Promise<void>((done) => {
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      stop();
      done();
    });
  });
}

/** The message that `comeBack` has stored last. If there was no restart, `tapped` knows it and returns null. */
async function beforeRestart() {
  const stored = recordIn(await keyValue.get(openedRecord));
  await keyValue.remove(openedRecord);
  return stored as Notifications.Notification | undefined;
}

export function registerPush(handlers: PushHandlers) {
  // The application itself shows a message that arrives while it is in front. Otherwise the phone would show it, too.
  Notifications.setNotificationHandler(null);
  const start = Notifications.getLastNotificationResponse()?.notification;
  // A restart of the application is not a new tap.
  Notifications.clearLastNotificationResponse();
  void beforeRestart()
    .catch(() => undefined)
    .then((stored) => tapped(start ?? stored))
    .then(handlers.initial);
  const subscriptions = [
    Notifications.addNotificationResponseReceivedListener(async ({ notification }) => {
      await comeBack(notification);
      const message = await tapped(notification);
      if (message) handlers.opened(message);
    }),
    Notifications.addNotificationReceivedListener((notification) =>
      handlers[appState() === 'active' ? 'foreground' : 'background'](read(notification)),
    ),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
