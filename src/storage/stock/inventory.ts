import { listIn } from '@/core/format/read';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { alertError } from '@/core/overlay/dialogs';
import { type ApiReply, isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

// The stock that the server keeps of stores and warehouses. Without a network the callbacks hear nothing: who shows that
// it is busy awaits the call itself.

async function isOnline() {
  const online = await checkNetwork();
  if (!online) alertError(noNetwork);
  return online;
}

/** A product of a store, with what may be typed into it. */
export interface InventoryRow {
  shopId: number;
  /** YYYYMMDD. */
  workDate: number;
  productId: number;
  productName: string | null;
  categoryId: number;
  subCategoryName: string;
  stock: number | string | null;
  /** The place in the list, from 0. */
  indexMain: number;
  /** On the first row the category tabs, as JSON. */
  tabData?: string;
}

const ofStore: Endpoint<Partial<ApiReply>> = { address: 'stock/getlist', failure: {} };

/** The callback hears the store's stock on a day, an empty list when the server does not tell it. */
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

/** Sends a JSON list of ShopId, WorkDate, ProductId and Stock. The callback hears the server's text. */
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

/** The callback hears the user's warehouses, an empty list when the server does not tell them. */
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

/** Sends the stock of a warehouse; the callback hears whatever the server replies. */
export async function uploadTotalInventory(
  lines: WarehouseLine[],
  callback: (reply: UploadReply) => unknown,
): Promise<void> {
  const reply = await request(saveOfWarehouse, { body: lines });
  if ('fault' in reply) alertError(`Error: ${reply.fault}`);
  else await callback(reply);
}
