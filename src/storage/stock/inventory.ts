import { listIn } from '@/core/format/read';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { alertError } from '@/core/overlay/dialogs';
import { type ApiReply, isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

// The server's own record of the stock in stores and warehouses. Without a network the callbacks are not called, so a
// screen that shows a busy state awaits the function itself.

async function isOnline() {
  const online = await checkNetwork();
  if (!online) alertError(noNetwork);
  return online;
}

/** A product of a store with its stock, which the user can change. */
export interface InventoryRow {
  shopId: number;
  /** YYYYMMDD. */
  workDate: number;
  productId: number;
  productName: string | null;
  categoryId: number;
  subCategoryName: string;
  stock: number | string | null;
  /** The index in the list. */
  indexMain: number;
  /** JSON: the category tabs. Only the first row has them. */
  tabData?: string;
}

const ofStore: Endpoint<Partial<ApiReply>> = { address: 'stock/getlist', failure: {} };

/** Passes the store's stock on a day to the callback, or an empty list if the reply has none. */
export async function GetListInventory(
  { ShopId, WorkDate }: { ShopId: number; WorkDate: number },
  callback: (rows: InventoryRow[]) => unknown,
): Promise<void> {
  if (!(await isOnline())) return;
  const { data } = await request(ofStore, { headers: { ShopId, WorkDate } });
  await callback(listIn<InventoryRow>(data) ?? []);
}

const saveOfStore: Endpoint<Partial<ApiReply>> = {
  method: 'POST',
  address: 'stock/savebyshop',
  twice: true,
  failure: ({ message }) => ({ messager: `ERROR: ${message}` }),
};

/** Sends a JSON list of ShopId, WorkDate, ProductId and Stock. The callback gets the server's text. */
export async function UploadInventoryByEmployee(
  list: string,
  callback: (message: string, accepted: boolean) => unknown,
): Promise<void> {
  if (!(await isOnline())) return;
  const reply = await request(saveOfStore, { body: list });
  await callback(textOf(reply), isAccepted(saveOfStore, reply));
}

export interface Warehouse {
  warehouseId: number;
  wareHouseCode: string;
  wareHouseName: string;
  address: string;
  /** JSON: what was entered last, lines of ProductId, Stock, HaveBusiness and IsUpload. */
  listStock?: string | null;
}

const warehouses: Endpoint<Partial<ApiReply>> = { address: 'stock/listwarehouse', failure: {} };

/** Passes the user's warehouses to the callback, or an empty list if the reply has none. */
export async function GetListWarehouse(callback: (warehouses: Warehouse[]) => unknown): Promise<void> {
  if (!(await isOnline())) return;
  const { data } = await request(warehouses);
  await callback(listIn<Warehouse>(data) ?? []);
}

/** A product in a warehouse; `type` is its brand. */
export interface WarehouseLine {
  WarehouseId: number;
  ProductId: number;
  Stock: number | null;
  HaveBusiness: number | null;
  type: number;
}

const saveOfWarehouse: Endpoint<UploadReply | { fault: string }> = {
  method: 'POST',
  address: 'stock/uploadwarehouse',
  twice: true,
  failure: ({ message }) => ({ fault: message }),
};

/** Sends the stock of a warehouse. The callback gets any reply of the server. If none comes, the user sees an error. */
export async function uploadTotalInventory(
  lines: WarehouseLine[],
  callback: (reply: UploadReply) => unknown,
): Promise<void> {
  const reply = await request(saveOfWarehouse, { body: lines });
  if ('fault' in reply) alertError(`Error: ${reply.fault}`);
  else await callback(reply);
}
