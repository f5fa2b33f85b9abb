import { URL_DOWNLOAD_MESSENGER } from '@/editions/config';
import { seedMissing } from '@/storage/database';
import { getIdMaxMessenger, type Message } from '@/storage/queries/messages';
import { messenger } from '@/storage/tables';
import { emit } from '../events/events';
import { listIn } from '../format/read';
import { checkNetwork } from '../network/network';
import { type Endpoint, request } from '../request/request';

const newMessages: Endpoint<object | undefined> = {
  address: URL_DOWNLOAD_MESSENGER,
  patience: 30_000,
  failure: undefined,
};

/** Stores the messages that the database does not have yet, so that downloads may overlap. */
export const InsertMessenger = (messages: Message[]) => seedMissing(messenger, messages, ['id']);

/** Downloads and stores the messages after the latest stored one. Returns the reply; undefined if none came. */
async function download(): Promise<unknown> {
  const [latest] = await getIdMaxMessenger();
  const reply = await request(newMessages, { headers: { LastId: latest?.max ?? 0 } });
  const messages = listIn<Message>(reply);
  if (messages) {
    await InsertMessenger(messages);
    emit('RELOAD_NOTIFY_LIST');
  }
  return reply;
}

/** Downloads new messages, then calls back in any case. */
export async function GetNotificationList(done?: () => unknown): Promise<void> {
  await download();
  await done?.();
}

/** Downloads new messages and calls back with the server's reply. Without a reply, `done` is not called. */
export async function fetchDataNotify(done?: (reply: unknown) => unknown): Promise<void> {
  if (!(await checkNetwork())) return;
  const reply = await download();
  if (reply !== undefined) await done?.(reply);
}
