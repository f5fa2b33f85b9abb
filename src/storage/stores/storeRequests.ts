// Requests for the administration of stores. Unless a comment says otherwise, callbacks are only called after a reply,
// and the user is told about failures.
import { listIn } from '@/core/format/read';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { deliver, rowsOf } from '@/core/request/ask';
import { type ApiReply, statusOf, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, jsonReply, type RequestParts, request, send } from '@/core/request/request';
import { type Callback, sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';

export type OnData<Data> = (data: Data) => unknown;

const failure = ({ message }: Error) => ({ statusId: 0, messager: `Error: ${message}` });

export async function read(path: string, onData: OnData<unknown>, parts?: RequestParts) {
  const endpoint: Endpoint<ApiReply> = { address: `shops/${path}`, failure };
  const reply = await request(endpoint, parts);
  if (statusOf(reply) === 200) await onData(reply.data);
  else alertError(textOf(reply));
}

const readList = <Item>(path: string, onData: OnData<Item[]>, parts?: RequestParts) =>
  read(path, (data) => onData(listIn<Item>(data) ?? []), parts);

/** The stores that the user may report on. */
export const GetStoreReport = <Store>(onData: OnData<Store[]>) => readList('storereport', onData);
/** The provinces of the user's stores. */
export const GetProvinceByShop = <Province>(onData: OnData<Province[]>) => readList('province', onData);
/** The fields of the store form. */
export const GetConfigNewStore = <Field>(onData: OnData<Field[]>) => readList('confignewstore', onData);
/** The record of a store for its form, in a list. */
export const GetStoreInfo = <Store>(shopId: number, onData: OnData<Store[]>) =>
  readList('getstoreinfo', onData, { headers: { shopId } });
/** All regions, as a record of lists. */
export const GetDataAllRegion = (onData: OnData<unknown>) => read('regionall', onData);

const charge: Endpoint<ApiReply> = {
  address: 'shops/storemaintant',
  failure: { statusId: 500, messager: 'lỗi kết nối' },
};

/** The stores in the user's charge. The caller has to tell the user about a failure. */
export const GetShopManager = () =>
  send(charge, undefined, async (response) => {
    if (response.status !== 200) throw new Error(`status ${response.status}`);
    return jsonReply(response);
  });

const waiting: Endpoint<ApiReply> = { address: 'shops/getlistconfirm', failure };

/** The new stores that wait for a decision. They count whatever the status of the reply is. */
export async function GetListConfirmStore<Store>(onData: OnData<Store[] | undefined>) {
  const reply = await request(waiting);
  const stores = rowsOf<Store>(reply);
  const isAnswered = !!stores || statusOf(reply) !== 0;
  if (!isAnswered || statusOf(reply) === 500) alertError(textOf(reply));
  if (isAnswered) await onData(stores);
}

const post = (path: string): Endpoint<UploadReply> => ({
  method: 'POST',
  address: `shops/${path}`,
  twice: true,
  failure: ({ message }) => ({ status: 0, messeger: `Error: ${message}` }),
});
const creation = post('createstore');
const decision = post('confirmnewstore');

/** Sends a new store or the changes of one. `contentMessage` is the notice for others. */
export async function CreateItemStore(store: object, contentMessage: string, onReply: (reply: UploadReply) => unknown) {
  const reply = await request(creation, { headers: { contentMessage }, body: store });
  if (statusOf(reply)) await onReply(reply);
  else alertError(textOf(reply));
}

/**
 * Sends decisions on new stores. `listEmployees` has the employees who entered them. `onDone` is called with true after
 * an acceptance, with false if no answer came (the server may have the decisions all the same), and not at all after a
 * refusal.
 */
export async function ConfirmNewStore(rows: object[], listEmployees: string, onDone: (isAnswered: boolean) => unknown) {
  const { isAccepted, isLost, text } = await deliver(decision, { headers: { listEmployees }, body: rows });
  (isAccepted ? alertNotify : alertError)(text);
  if (isAccepted || isLost) await onDone(isAccepted);
}

/** Sends what was changed in the facts of a store. */
export const uploadProfileShop = (rows: object[], visit: ReportVisit, onDone?: Callback, onFail?: Callback) =>
  sendAndTell(visit, () => ({ data: rows }), onDone, onFail);
