// Orders and warehouses of advertising material. An edition may have its own addresses for these requests. The user is
// told the outcome of every change in a dialog.
import { listIn } from '@/core/format/read';
import { alertError, MessageInfo } from '@/core/overlay/dialogs';
import { type Answer, deliver } from '@/core/request/ask';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo } from '@/core/state/types';
import {
  URL_CONFIRM_ORDERS,
  URL_DOWNLOAD_MENUPOP,
  URL_DOWNLOAD_TOTALPOP,
  URL_DOWNLOAD_WARNINGPOP,
  URL_ORDERSPOP,
  URL_UPDATE_ORDER,
  URL_UPDATE_WAREHOUSE,
  URL_UPLOADPOP,
} from '@/editions/config';
import { markRecordsSent } from '../photos/photoWrites';
import { photoRecord } from '../send/photoEntries';
import { PostFile } from '../send/photoFiles';
import { whileUnderway } from '../send/underway';
import type { POPOrder, StoreMaterial } from './materials';

/** A function of the older material manager. */
export interface ManagerMenu {
  /** 0 and 5: orders; 1: stock; 2: stock with its damage; 3: what is short; 4: new orders. */
  kpiId: number;
  menuName: string;
  numberNotify: number;
  wareHouseId: number;
  /** The warehouses to choose from: a list, or its JSON text. */
  wareHouseList?: unknown;
}

const menu: Endpoint<object | null> = { address: URL_DOWNLOAD_MENUPOP, failure: null };
const followed: Endpoint<object | null> = { address: URL_ORDERSPOP, failure: null };

// Undefined if the request fails.
export const getManagerMenu = async () => listIn<ManagerMenu>(await request(menu));
export const getFollowedOrders = async () => listIn<POPOrder>(await request(followed));

const lineFields = [
  'WarehouseId',
  'WareHouseCode',
  'WareHouseName',
  'TotalPOP',
  'QuantityMyHouse',
  'Quantity',
  'UserInput',
  'QuantityEdit',
  'QuantityDamaged',
  'QuantityPickup',
  'POPId',
  'POPName',
  'GroupName',
  'GroupId',
  'Image',
  'TypePOP',
] as const;

/** The server's value, or the text that the user has typed. */
type Entry = number | string | null;

/** A line of an order, with what is ordered, changed by the warehouse, damaged and received. */
export type POPOrderLine = Record<(typeof lineFields)[number], Entry>;

const linesOf = (lines: Partial<POPOrderLine>[]) =>
  JSON.stringify(lines.map((line) => Object.fromEntries(lineFields.map((name) => [name, line[name]]))));

/** Material in a warehouse, with what the user enters. */
export interface POPStockRow extends StoreMaterial {
  quantity: number | null;
  damagedShipping: number | null;
  damagedInWarehouse: Entry;
  wareHouseId: number;
  warehouseCode: string | null;
  wareHouseName: string | null;
  totalPOP: number | null;
  typePOP: Entry;
  /** The ordered quantity. */
  UserInput?: Entry;
}

const stock: Endpoint<object | null> = { address: URL_DOWNLOAD_TOTALPOP, failure: null };
const shortStock = { ...stock, address: URL_DOWNLOAD_WARNINGPOP };

/** The stock of a warehouse, or only what runs short. Undefined if the request fails. */
export const getWarehouseStock = async (WarehouseId: number | undefined, onlyShort = false) =>
  listIn<POPStockRow>(await request(onlyShort ? shortStock : stock, { headers: { WarehouseId } }));

const orders = (address: string, prefix = ''): Endpoint<object> => ({
  method: 'POST',
  address,
  accepted: [100, 200],
  unnamed: 'list',
  failure: ({ message }) => ({ messager: prefix + message }),
});
const newOrder = orders(URL_UPLOADPOP);
const orderChange = orders(URL_UPDATE_ORDER, 'Err: ');
const receipt = orders(URL_CONFIRM_ORDERS);

/** Sends a change and tells the user how it went. */
async function change(endpoint: Endpoint<object>, body: object): Promise<Answer> {
  const answer = await deliver(endpoint, { body });
  (answer.isAccepted ? MessageInfo : alertError)(answer.text);
  return answer;
}

/** Orders the items that have a quantity. */
export function uploadOrderPOP(items: readonly POPStockRow[], WarehouseId: number, GUIID: string, Address: string) {
  const lines = items
    .filter(({ UserInput }) => UserInput)
    .map(
      (item): Partial<POPOrderLine> => ({
        WarehouseId: item.wareHouseId,
        WareHouseCode: item.warehouseCode,
        WareHouseName: item.wareHouseName,
        TotalPOP: item.totalPOP,
        QuantityMyHouse: item.quantityMyHouse,
        Quantity: item.quantity,
        UserInput: item.UserInput,
        QuantityEdit: item.UserInput,
        QuantityDamaged: null,
        QuantityPickup: null,
        POPId: item.popId,
        POPName: item.popName,
        GroupName: item.groupName,
        GroupId: item.groupId,
        Image: item.image,
        TypePOP: item.typePOP,
      }),
    );
  const body = { WarehouseId, Note: '', GUIID, Address, Details: linesOf(lines) };
  return change(newOrder, body);
}

/** Changes an order, or cancels it if no line is left. Returns whether the server has accepted it. */
export const updateOrderPOP = async (OrderNo: string, lines: Partial<POPOrderLine>[]) =>
  (await change(orderChange, { OrderNo, Details: lines.length ? linesOf(lines) : '{}' })).isAccepted;

function receiptPhoto(photo: PhotoInfo) {
  const { shopId, ...record } = photoRecord(photo, 8);
  const photoType = String(Number.parseInt(record.photoType, 10));
  return { ...record, reportId: -3, photoType, photoDesc: photo.photoDesc };
}

/** Confirms what was received of an order, with photos. Returns whether the server has accepted it. */
export async function uploadConfirmPOP(OrderNo: string, lines: Partial<POPOrderLine>[], photos: PhotoInfo[]) {
  const body = { OrderNo, Details: linesOf(lines), Photos: JSON.stringify(photos.map(receiptPhoto)) };
  const { shopId, reportId, photoDate: workDate } = photos[0] ?? {};
  return whileUnderway({ shopId, reportId, workDate }, async () => {
    const { isAccepted } = await change(receipt, body);
    if (isAccepted) {
      await markRecordsSent(photos);
      void PostFile();
    }
    return isAccepted;
  });
}

/** A request that sends lines about material. The status 100 means accepted. */
export const lineUpload = (address: string): Endpoint<UploadReply> => ({
  method: 'POST',
  address,
  accepted: [100],
  failure: ({ message }) => ({ status: 0, messeger: message }),
});
/** Here both 100 and 200 mean accepted. */
const damage = { ...lineUpload(URL_UPDATE_WAREHOUSE), accepted: [100, 200] };

/** Sends the damage in a warehouse. Returns whether the server has accepted it. */
export async function updateWarehouse(rows: readonly POPStockRow[]) {
  const details = rows
    .filter(({ damagedInWarehouse }) => damagedInWarehouse)
    .map((row) => ({ WareHouseId: row.wareHouseId, POPId: row.popId, DamagedValue: row.damagedInWarehouse }));
  return (await change(damage, { Details: JSON.stringify(details) })).isAccepted;
}
