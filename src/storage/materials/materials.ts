// The requests about advertising material: stock, orders, and what a store gets.
import { listIn, recordIn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { type Answer, deliver } from '@/core/request/ask';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, jsonReply, send } from '@/core/request/request';

/** A function of the material manager. */
export interface PopMenu {
  menuName: string;
  /** Shown above the name. */
  detailMenu: string | null;
  imageItem: string;
  numberNotify: number;
  pageName: string | null;
  wareHouseId: number;
  wareHouseName: string | null;
  /** 1: the stock of a warehouse; 0: the employee's own stock, where damage can be entered. */
  isWarehouse: number;
}

export interface StockGroup {
  groupId: number;
  groupName: string;
  /** JSON text of its items. */
  detailData: string | null;
}

export interface POPOrder {
  orderNo: string;
  /** The status in words. */
  orderStatus: string;
  /** Its code, such as "SEND", "DELIVERY" or "PASS". */
  status: string | number;
  billCode: string | null;
  address: string;
  createOrder: string;
  createdDate: string;
  /** JSON texts of its `POPOrderStep`s and `POPOrderLine`s. */
  step: string | null;
  content: string | null;
}

export interface POPOrderStep {
  Step: number;
  TitleOrder: string;
  DetailOrder?: string | null;
  CreatedDate?: string | null;
  StatusNote?: string | null;
  EmployeeNote?: string | null;
}

interface StatusTab {
  code: string | number;
  statusName: string;
}

/** Material that a store may get. */
export interface StoreMaterial {
  popId: number;
  popName: string | null;
  groupName: string;
  groupId: number | null;
  image: string | null;
  /** What the employee has. */
  quantityMyHouse: number | null;
}

// Downloads return undefined if they fail.

/** Turns an HTTP error into a reply without data or text, so that the user is told nothing. */
const dataReply = async (response: Response): Promise<ApiReply> =>
  response.status === 200 ? jsonReply(response) : { statusId: response.status };

async function download(path: string, WarehouseId?: number | null) {
  const failure: ApiReply = { statusId: 0, messager: 'Error: Lỗi kết nối API' };
  const reply = await send({ address: `pop/${path}`, failure }, { headers: { WarehouseId } }, dataReply);
  if (statusOf(reply) !== 200 && textOf(reply)) ToastError(textOf(reply));
  return reply.data;
}

export const POPMenuList = async () => listIn<PopMenu>(await download('menu'));
export const POPTotalWarehouse = async (warehouseId: number) =>
  listIn<StockGroup>(await download('total/warehouse', warehouseId));
export const POPWarningList = async () => listIn<StockGroup>(await download('warninglist'));
/** Sends the store's id in the header that otherwise names a warehouse. */
export const getPOPByShop = async (shopId: number | null | undefined) =>
  listIn<StoreMaterial>(await download('popbyshop', shopId));

/** The user's orders, and the statuses by which they are shown. */
export async function POPFollowOrder() {
  const data = recordIn(await download('followorder'));
  return data && { orders: listIn<POPOrder>(data.table) ?? [], tabs: listIn<StatusTab>(data.table1) ?? [] };
}

// Changes tell the user how they went.

async function change(path: string, body: object, headers?: { typeUpdate: string }): Promise<Answer> {
  const failure: ApiReply = { statusId: 0, messager: 'Lỗi dữ liệu trong máy' };
  const endpoint: Endpoint<ApiReply> = { method: 'POST', address: `pop/${path}`, twice: true, failure };
  const answer = await deliver(endpoint, { headers, body });
  (answer.isAccepted ? ToastSuccess : ToastError)(answer.text, 'Thông báo', 'top');
  return answer;
}

export interface NewOrder {
  /** YYYYMMDD. */
  WorkDate: number;
  EmployeeId: number | undefined;
  WarehouseId: number | null | undefined;
  Step: 1;
  Status: 'SEND';
  GuiId: string;
  /** JSON text of the ordered items. */
  Content: string;
  Note: string;
  AddressLine: string;
}
export const UploadPOPOrder = (order: NewOrder) => change('save/order', order);

/** The damage in the employee's own stock; the changed quantities, the receipt and the cancellation of an order. */
export type ChangeType = 'UPDATEWARE' | 'UPDATEORDER' | 'CONFIRM' | 'REJECT';
export const updatePOP = (typeUpdate: ChangeType, body: object) => change('update', body, { typeUpdate });

/** Reports the material that a store got. */
export const installPOPByShop = (items: object[]) => change('installpop', items);
