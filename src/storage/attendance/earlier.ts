// What earlier screens used for attendance and its notes.
import { statusOf, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_SAVE_NOTE_ATTENDANT } from '@/editions/config';
import { online } from './notes';

export const CHECK_IN = 0;
export const CHECK_OUT = 1;

/** The fields that the server may put into the sell-out form. */
export const typemodal = {
  SHOP_MODAL: 'SHOP_MODAL',
  PRODUCT_MODAL: 'PRODUCT_MODAL',
  COMPETITOR_MODAL: 'COMPETITOR_MODAL',
  CATEGORY_MODAL: 'CATEGORY_MODAL',
  SUB_CATEGORY_MODAL: 'SUB_CATEGORY_MODAL',
  SEGMENT_MODAL: 'SEGMENT_MODAL',
  SUB_SEGMENT_MODAL: 'SUB_SEGMENT_MODAL',
  COLOR_MODAL: 'COLOR_MODAL',
  GENDER_MODAL: 'GENDER_MODAL',
  AGE_MODAL: 'AGE_MODAL',
  QUANTITY: 'QUANTITY',
  PRICE: 'PRICE',
  CUSTOMER: 'CUSTOMER',
  PHONE: 'PHONE',
  CUSTOMER_ADDRESS: 'CUSTOMER_ADDRESS',
  SCAN_IMEI: 'SCAN_IMEI',
  NOTE: 'NOTE',
} as const;

/** A refusal by the server's framework has its text in `title`. */
type NoteReply = UploadReply & { title?: string };

const noteRequest: Endpoint<NoteReply> = {
  method: 'POST',
  address: URL_SAVE_NOTE_ATTENDANT,
  failure: (error) => ({ status: 0, title: error.message }),
};

/** Sends a note on the attendance of a store. Offline, the user is told and no callback is called. */
export async function saveNoteAttendant(
  ShopId: number,
  WorkDate: number,
  Note: string,
  told: (message: string, accepted: boolean) => void,
  setBusy: (busy: false) => void,
) {
  if (!(await online())) return;
  const reply = await request(noteRequest, { body: { ShopId, WorkDate, Note } });
  const accepted = statusOf(reply) === 200;
  told((!accepted && reply.title) || textOf(reply), accepted);
  setBusy(false);
}
