import { uuid } from '@/platform/uuid';
import { query } from '@/storage/database';
import { removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { once } from '@/storage/send/once';
import { recordIn } from '../format/read';
import { LogDataToServer } from './requests';

interface UsageLog {
  logType: number;
  logValue: string;
  logMess: string;
}

interface Kept {
  name: string;
  content: string;
}

const beginning = 'USAGE LOG ';

const kept = () => query<Kept>('SELECT name, content FROM drafts WHERE name LIKE ?', [`${beginning}%`]);

/** The log entries that the server has not accepted yet. */
export const keptLogs = async () => (await kept()).map(({ content }) => recordIn<UsageLog>(content) ?? {});

const send = ({ name, content }: Kept) =>
  once(name, async () => {
    const { logType = 0, logValue = '', logMess = '' } = recordIn<UsageLog>(content) ?? {};
    const { isAccepted } = await LogDataToServer(logType, logValue, logMess);
    if (isAccepted) await removeDraft(name);
  }).outcome;

export async function sendKeptLogs() {
  for (const log of await kept()) await send(log);
}

/**
 * Logs something that must reach the server. Until the server accepts it, it is sent again at each return to the
 * application.
 */
export async function logUntilTaken(log: UsageLog) {
  await writeDraft(beginning + uuid(), log);
  await sendKeptLogs();
}
