import { query } from '@/storage/database';
import type { Message } from '@/storage/queries/messages';

export { updateMessenger as readNotifyUpdate } from '@/storage/queries/messages';

/** The server gives every message an id. */
export type MessageRow = Message & { id: number };

/** What the notification list shows, the latest first. Payslips have a list of their own. */
export const getDataNotify = () =>
  query<MessageRow>("SELECT * FROM messenger WHERE typeReport <> 'Payslip' ORDER BY id DESC");

export const makeReadAllNotify = () => query('UPDATE messenger SET seen = 1');

/** One record; its `max` is the latest in-app message, null while there is none. */
export const checkSeenInApp = () =>
  query<{ max: number | null }>("SELECT MAX(id) AS max FROM messenger WHERE typeReport = 'InApp'");
