import { emit } from '@/core/events/events';
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { signedIn } from '@/core/session/record';
import { keyValue } from '@/platform/keyValue';
import { APPDOWNLOAD } from '../menus/downloadMenu';
import { type DownloadEnd, downloadMasterData, endTexts } from './masterData';

export interface HomeSync {
  /** Title of the toast that tells how the download ended. */
  title: string;
  /** What is fetched first; the master data unless set. */
  first?: 'menus';
  /** Reads what the home shows from the database: menus, today's stores. Runs offline too. */
  read?: () => unknown;
  /** Loads what else the home needs from the server: surveys, messages. */
  load?: () => unknown;
  /** Hears true at the start, and false at the end whatever happens. */
  setBusy?: (busy: boolean) => void;
  /** The busy view ends so many milliseconds after `read`, at once unless set, or when `load` has run too. */
  busyUntil?: number | 'loaded';
  /** Where the day of the latest success is kept. */
  dayKey?: 'LastSyncData' | 'LOOP_AUTO_DOWNLOAD';
}

let running: { employee: string | null; end: Promise<DownloadEnd> } | undefined;

/**
 * Brings menus and master data up to date. One sync runs at a time: who asks meanwhile waits for the end of that one,
 * unless another employee has signed in. Never throws.
 */
export async function syncHome(sync: HomeSync): Promise<DownloadEnd> {
  sync.setBusy?.(true);
  const employee = await signedIn().catch(() => null);
  const end = running?.employee === employee ? join(running.end, sync) : start(employee, sync);
  return end.finally(() => sync.setBusy?.(false));
}

function start(employee: string | null, sync: HomeSync) {
  const started = { employee, end: run(sync) };
  running = started;
  void started.end.finally(() => {
    if (running === started) running = undefined;
  });
  return started.end;
}

/** Another view may wait than the one that reads its rows at the end. */
async function join(running: Promise<DownloadEnd>, { read }: HomeSync) {
  const end = await running;
  await attempt(read);
  return end;
}

async function run({ title, first, read, load, setBusy, busyUntil = 0, dayKey = 'LastSyncData' }: HomeSync) {
  if (first === 'menus') await APPDOWNLOAD.downloadMenu();
  const end = await downloadMasterData();
  if (end === 'done') {
    ToastSuccess(endTexts.done, title, 'top');
    await attempt(() => keyValue.set(dayKey, String(today())));
  }
  if (end === 'failed') ToastError(endTexts.failed, title, 'top');
  // A store list may have been opened meanwhile.
  if (end !== 'offline') emit('RELOADSHOP', true);
  if (first !== 'menus') await APPDOWNLOAD.downloadMenu();
  await attempt(read);
  const free = async () => {
    if (busyUntil === 'loaded') return;
    if (busyUntil) await new Promise((resolve) => setTimeout(resolve, busyUntil));
    setBusy?.(false);
  };
  await Promise.all([free(), attempt(load)]);
  return end;
}

/** What a home adds does not keep the sync from ending. */
async function attempt(step: HomeSync['read']) {
  try {
    await step?.();
  } catch (error) {
    console.log(`sync: ${error}`);
  }
}
