import { type Flag, listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { deliver } from '@/core/request/ask';
import { type ApiReply, isAccepted, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { listRows } from '../queries/masterLists';

// Orders lie at the server, which alone knows their states.

/** A store that its user may order for. */
export interface SellInStore {
  id: number;
  name: string;
  /** Its distributor, when it has one. */
  dealerId?: number | null;
  dealerName?: string | null;
  /** What it may order, as JSON, in the shape of the pick lists. */
  listProduct?: string | null;
  listCategory?: string | null;
}

export interface SellInOrder {
  orderId: number;
  orderNo: string | null;
  workDate: number;
  /** The same as a date text. */
  date: string;
  statusOrder: string | null;
  /** A colour of the palette, by name. */
  colorStatus: string | null;
  /** Nothing as long as nobody has confirmed it. */
  confirmBy: number | string | null;
  confirmByName: string | null;
  dealerName: string | null;
  shopName: string | null;
  categoryName: string | null;
  productName: string | null;
  /** A text of its own. */
  priceCount?: string | null;
  price: number | null;
  /** The distributor's. */
  priceNPP: number | null;
  quantityValue: number | null;
  /** Whether the user may still decide on it. */
  isConfirm: Flag;
  /** What the user decides: the number of an action. */
  confirmed?: number | null;
}

/** What may be done with an order that waits. */
export const getConfirmSellInList = () => listRows('ListCode = ?', ['CONFIRMSELLIN']);

const stores: Endpoint<Partial<ApiReply>> = { address: 'sellin/storelist', failure: {} };

export const getStoreBySellIn = async () => listIn<SellInStore>((await request(stores)).data) ?? [];

/** Days are texts YYYYMMDD, "" for no bound; store 0 is any. */
export interface OrderFilter {
  ShopId: number;
  FromDate: string;
  ToDate: string;
}

const orders: Endpoint<Partial<ApiReply> | null> = { address: 'sellin/list', failure: null };

/**
 * The orders of stores; nothing when the server does not tell them. An empty list may come as null, also without a
 * status; what has neither comes from a gateway that has given up waiting.
 */
export async function getSellInByServer({ ShopId, FromDate, ToDate }: OrderFilter): Promise<SellInOrder[] | undefined> {
  const reply = await request(orders, { headers: { ShopId, FromDate, ToDate } });
  const status = statusOf(reply) || (reply?.data === null && 200);
  return listIn<SellInOrder>(reply?.data) ?? (status === 200 ? [] : undefined);
}

const failure: ApiReply = { statusId: 0, messager: 'Lỗi truy cập API', data: [] };
const toDelete: Endpoint<ApiReply> = { method: 'POST', address: 'sellin/delete', failure };
const toUpdate: Endpoint<ApiReply> = { method: 'POST', address: 'sellin/updateorder', twice: true, failure };
const toConfirm: Endpoint<ApiReply | null> = {
  method: 'POST',
  address: 'sellin/getorderconfirm',
  twice: true,
  failure: null,
};

export const SellInAPI = {
  DeleleList: (orderIds: readonly number[]) => deliver(toDelete, { body: orderIds.map((orderId) => ({ orderId })) }),

  UpdateOrder: (order: SellInOrder) => deliver(toUpdate, { body: order }),

  /** The orders of a period that the user decides on; nothing when the server does not tell them. */
  async GetOrderConfirm(period: { fromDate: string; toDate: string }): Promise<SellInOrder[] | undefined> {
    const reply = await request(toConfirm, { body: period });
    if (!reply) return;
    if (isAccepted(toConfirm, reply)) return listIn<SellInOrder>(reply.data) ?? [];
    ToastError(textOf(reply));
  },
};
