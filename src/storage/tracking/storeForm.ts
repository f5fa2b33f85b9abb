import { listIn, recordIn } from '@/core/format/read';
import { alertError } from '@/core/overlay/dialogs';
import { type ApiReply, isAccepted, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

/** The form about a store that the server defines. */
export interface StoreForm {
  /** The first element holds the store's values by the codes of the fields. */
  table: Record<string, unknown>[];
  /** The fields, in groups. */
  table1: Record<string, unknown>[];
}

const form: Endpoint<ApiReply | null> = { address: 'shops/trackingstore', failure: null };

/** Loads the form. The callback is not called when the server sends none. */
export async function GetListTrackingStore(shopId: number, reportId: number, callback: (form: StoreForm) => unknown) {
  const reply = await request(form, { headers: { shopId, reportId } });
  const found = isAccepted(form, reply) && recordIn<StoreForm>(reply?.data);
  if (found) await callback({ table: listIn(found.table) ?? [], table1: listIn(found.table1) ?? [] });
}

const update: Endpoint<UploadReply | { fault: string }> = {
  method: 'POST',
  address: 'shops/update/trackingstore',
  twice: true,
  failure: ({ message }) => ({ fault: message }),
};

/** Sends the store's values. The callback gets every reply of the server, even a refusal. */
export async function uploadTrackingStore(shopId: number, values: object, callback: (reply: UploadReply) => unknown) {
  const reply = await request(update, { headers: { shopId }, body: values });
  if ('fault' in reply) alertError(`Error: ${reply.fault}`);
  else await callback(reply);
}
