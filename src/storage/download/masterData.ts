import { today } from '@/core/format/dates';
import { isNetworkConnection } from '@/core/network/network';
import { requestLongText } from '@/core/request/request';
import { URL_DOWNLOAD, URL_DOWNLOAD_HISTORY_DISPLAY, URL_DOWNLOAD_HISTORY_MARKET } from '@/editions/config';
import type { Database } from '@/platform/sqlite';
import { SyncFromServer } from '../attendance/marks';
import { Store, UpGradeDB } from '../database';
import { CountProduct } from '../queries/products';
import * as tables from '../tables';
import { sendDeviceLog } from './deviceLog';
import { keepingChanges, noteState } from './ownChanges';
import { type Unpacked, unpack } from './unpack';

/** How a download ended. 'offline': nothing was changed, and the user is told nothing. */
export type DownloadEnd = 'done' | 'failed' | 'offline';

/** Called with the text for the user, and whether the download succeeded. */
export type Report = (message: string, succeeded: boolean) => unknown;

export const endTexts = { done: 'Đã đồng bộ dữ liệu', failed: 'Lỗi đồng bộ dữ liệu' };

/** Lists of the server with their tables, in the order in which they are replaced. */
const replacements = {
  competitor: tables.competitor,
  dealer: tables.dealer,
  displayHistory: tables.displayHistory,
  historyDisplay: tables.historyDisplay,
  stockHistory: tables.stockHistory,
  trackingCompetitor: tables.trackingCompetitor,
  promotionList: tables.promotionList,
  shopFormat: tables.shopFormat,
  auditDisplayItems: tables.auditDisplayItems,
  historyMarket: tables.historyMarket,
  posm: tables.posm,
  mobileKPIList: tables.mobileKPIList,
  masterList: tables.masterList,
  products: tables.products,
  regions: tables.regions,
  trackingDetail: tables.trackingDetail,
  shopProfiles: tables.shopProfile,
  displayTarget: tables.displayTarget,
  taskList: tables.taskList,
  posmGuid: tables.posmGuid,
  trackingDetailHistory: tables.trackingDetailHistory,
  // Some homes download only on a day without stores. If the application ends in between, they have to start again.
  storeList: tables.storeList,
};

/** Each history has a request of its own, which returns a bare list. The other lists are members of one reply. */
const histories = { historyDisplay: URL_DOWNLOAD_HISTORY_DISPLAY, historyMarket: URL_DOWNLOAD_HISTORY_MARKET };

/** `list` names a reply that is a bare list. */
const fetchReply = async (address: string, list?: string) => ({
  reply: await requestLongText({ address, failure: null }),
  list,
});

/** Returns whether the download is complete. Histories that did not arrive don't matter. */
async function replaceTables(): Promise<boolean> {
  // One handle from start to end, because an employee with another database may sign in meanwhile.
  const database = await Store();
  await UpGradeDB();
  await noteState(database);
  const [master, ...others] = await Promise.all([
    fetchReply(URL_DOWNLOAD),
    ...Object.entries(histories).map(([list, address]) => fetchReply(address, list)),
  ]);
  sendDeviceLog().catch((error) => console.log(`device log: ${error}`));
  if (!master.reply) return false;
  const replies = await unpack(database, [master, ...others]);
  try {
    return await replaceWith(database, replies);
  } finally {
    await replies.discard();
  }
}

async function replaceWith(database: Database, { count, replacing }: Unpacked): Promise<boolean> {
  const lists = Object.entries(replacements);
  // If the server refuses, its reply is a record without these lists.
  if (!lists.some(([list]) => !(list in histories) && count(list) !== undefined)) return false;
  const known = await CountProduct();
  // Without products every report would be blank, and could be sent like that.
  const lacksProducts = known > 0 && !count('products');
  const stays = (list: string) =>
    list in histories
      ? count(list) === undefined
      : list === 'products' && (lacksProducts || (known > 0 && known === count(list)));
  let complete = !lacksProducts;
  for (const [list, table] of lists) {
    if (stays(list)) continue;
    await database.write(keepingChanges(table, replacing(table, list))).catch((error) => {
      console.log(`${list}: ${error}`);
      complete = false;
    });
  }
  if (count('storeList')) await SyncFromServer({ shopId: 0, workDate: today() });
  return complete;
}

async function download(): Promise<DownloadEnd> {
  if (!(await isNetworkConnection())) return 'offline';
  const complete = await replaceTables().catch((error) => console.log(`master data: ${error}`));
  return complete ? 'done' : 'failed';
}

let running: Promise<DownloadEnd> | undefined;
let next: Promise<DownloadEnd> | undefined;

/**
 * Replaces the master tables with the server's. Never throws. One download runs at a time. Calls during a download
 * share the next one, because the server may have newer data by then.
 */
export function downloadMasterData(): Promise<DownloadEnd> {
  if (next) return next;
  if (running) {
    next = running.then(start);
    return next;
  }
  return start();
}

function start() {
  next = undefined;
  running = download().finally(() => {
    running = undefined;
  });
  return running;
}

/** Like `downloadMasterData`, but passes the outcome to `report`, except when the phone is offline. */
export async function downloadAll(report: Report) {
  const end = await downloadMasterData();
  if (end !== 'offline') await report(endTexts[end], end === 'done');
}
