import { type Flag, listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { deliver } from '@/core/request/ask';
import { type ApiReply, isAccepted, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { listRows } from '../queries/masterLists';

// Orders are stored on the server. Only the server knows their states.

/** A store for which the user can order. */
export interface SellInStore {
  id: number;
  name: string;
  /** Its distributor, when it has one. */
  dealerId?: number | null;
  dealerName?: string | null;
  /**
   * JSON: the products and the categories that the store can order, in the form of `getListProducts` and
   * `getCategoryByProduct`.
   */
  listProduct?: string | null;
  listCategory?: string | null;
}

export interface SellInOrder {
  orderId: number;
  orderNo: string | null;
  workDate: number;
  /** `workDate` as a date text. */
  date: string;
  statusOrder: string | null;
  /** A colour of the palette, by name. */
  colorStatus: string | null;
  /** Null until somebody has confirmed the order. */
  confirmBy: number | string | null;
  confirmByName: string | null;
  dealerName: string | null;
  shopName: string | null;
  categoryName: string | null;
  productName: string | null;
  /** A text that is shown as it is. */
  priceCount?: string | null;
  price: number | null;
  /** The distributor's price. */
  priceNPP: number | null;
  quantityValue: number | null;
  /** Whether the user can still decide on the order. */
  isConfirm: Flag;
  /** The user's decision: the `numberValue` of an action. */
  confirmed?: number | null;
}

/** The decisions that the user can make about an order. */
export const getConfirmSellInList = () => listRows('ListCode = ?', ['CONFIRMSELLIN']);

const stores: Endpoint<Partial<ApiReply>> = { address: 'sellin/storelist', failure: {} };

export const getStoreBySellIn = async () => listIn<SellInStore>((await request(stores)).data) ?? [];

/** Days are YYYYMMDD, "" for no limit. Store 0 means all stores. */
export interface OrderFilter {
  ShopId: number;
  FromDate: string;
  ToDate: string;
}

const orders: Endpoint<Partial<ApiReply> | null> = { address: 'sellin/list', failure: null };

/**
 * The orders of stores; undefined if the request failed. An empty list can come as null, even without a status. A reply
 * with neither list nor status comes from a gateway that has timed out.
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

  /** The orders of a period that the user decides on; undefined if the server refused or did not answer. */
  async GetOrderConfirm(period: { fromDate: string; toDate: string }): Promise<SellInOrder[] | undefined> {
    const reply = await request(toConfirm, { body: period });
    if (!reply) return;
    if (isAccepted(toConfirm, reply)) return listIn<SellInOrder>(reply.data) ?? [];
    ToastError(textOf(reply));
  },
};
