import { emit } from '@/core/events/events';
import { today } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { keyValue } from '@/platform/keyValue';
import { type DownloadEnd, downloadMasterData, endTexts } from './masterData';
import { APPDOWNLOAD } from './menus';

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
  /** Open store lists read their stores again. */
  reloadStores?: true;
}

let running: Promise<DownloadEnd> | undefined;

/**
 * Brings menus and master data up to date. One sync runs at a time: who asks meanwhile waits for the end of that one.
 * Never throws.
 */
export async function syncHome(sync: HomeSync): Promise<DownloadEnd> {
  if (running) {
    sync.setBusy?.(true);
    return running.finally(() => sync.setBusy?.(false));
  }
  running = run(sync).finally(() => {
    running = undefined;
  });
  return running;
}

async function run({ title, first, read, load, setBusy, busyUntil = 0, reloadStores }: HomeSync) {
  setBusy?.(true);
  if (first === 'menus') await APPDOWNLOAD.downloadMenu();
  const end = await downloadMasterData();
  if (end === 'done') ToastSuccess(endTexts.done, title, 'top');
  if (end === 'failed') ToastError(endTexts.failed, title, 'top');
  if (end === 'done') await attempt(() => keyValue.set('LastSyncData', String(today())));
  if (reloadStores && end !== 'offline') emit('RELOADSHOP', true);
  if (first !== 'menus') await APPDOWNLOAD.downloadMenu();
  await attempt(read);
  if (busyUntil !== 'loaded') setTimeout(() => setBusy?.(false), busyUntil);
  await attempt(load);
  if (busyUntil === 'loaded') setBusy?.(false);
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
