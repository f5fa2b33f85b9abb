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
  /** What is downloaded first. Default: the master data. */
  first?: 'menus';
  /** Reads what the home shows from the database: menus, today's stores. Runs offline too. */
  read?: () => unknown;
  /** Loads what else the home needs from the server: surveys, messages. */
  load?: () => unknown;
  /** Called with true at the start and with false at the end, even after a failure. */
  setBusy?: (busy: boolean) => void;
  /**
   * When the busy view ends: so many milliseconds after `read`, or when `load` has run too. Default: right after
   * `read`.
   */
  busyUntil?: number | 'loaded';
  /** The key that saves the day of the last successful sync. */
  dayKey?: 'LastSyncData' | 'LOOP_AUTO_DOWNLOAD';
}

let running: { employee: string | null; end: Promise<DownloadEnd> } | undefined;

/**
 * Updates menus and master data. One sync runs at a time: a call during a sync waits for its end, unless another
 * employee has signed in. Never throws.
 */
export async function syncHome(sync: HomeSync): Promise<DownloadEnd> {
  sync.setBusy?.(true);
  const employee = await whoIsHere();
  const end = running?.employee === employee ? join(running.end, sync) : start(employee, sync);
  return end.finally(() => sync.setBusy?.(false));
}

function start(employee: string | null, sync: HomeSync) {
  const started = { employee, end: run(employee, sync) };
  running = started;
  void started.end.finally(() => {
    if (running === started) running = undefined;
  });
  return started.end;
}

/** Reads the caller's own rows after the running sync, which may belong to another view. */
async function join(running: Promise<DownloadEnd>, { read }: HomeSync) {
  const end = await running;
  await attempt(read);
  return end;
}

const whoIsHere = () => signedIn().catch(() => null);

async function run(employee: string | null, sync: HomeSync) {
  const { title, first, read, load, setBusy, busyUntil = 0, dayKey = 'LastSyncData' } = sync;
  if (first === 'menus') await APPDOWNLOAD.downloadMenu();
  const end = await downloadMasterData();
  // An employee who has signed in meanwhile is not told how this sync ended, and still needs one of their own.
  if ((await whoIsHere()) !== employee) return end;
  if (end === 'done') {
    ToastSuccess(endTexts.done, title, 'top');
    await attempt(() => keyValue.set(dayKey, String(today())));
  }
  if (end === 'failed') ToastError(endTexts.failed, title, 'top');
  // A store list may have been opened meanwhile. Even a failed download may have replaced some tables.
  if (end !== 'offline') emit('RELOADSHOP', end === 'done');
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

/** Runs a step of the home. If it fails, the sync goes on. */
async function attempt(step: HomeSync['read']) {
  try {
    await step?.();
  } catch (error) {
    console.log(`sync: ${error}`);
  }
}
