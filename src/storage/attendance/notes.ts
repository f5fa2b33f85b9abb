import { checkNetwork } from '@/core/network/network';
import { alertWarning } from '@/core/overlay/dialogs';
import { statusOf, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_SAVE_NOTE_ATTENDANT, URL_UPLOAD_OT_TIME } from '@/editions/config';

async function online() {
  if (await checkNetwork()) return true;
  alertWarning('Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.');
  return false;
}

/** A refusal of the server's framework has a title in place of the text. */
type NoteReply = UploadReply & { title?: string };

const noteRequest: Endpoint<NoteReply> = {
  method: 'POST',
  address: URL_SAVE_NOTE_ATTENDANT,
  failure: (error) => ({ status: 0, title: error.message }),
};

/** Sends a note on the attendance of a store; offline nobody hears of it but the user. */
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

const overtimeRequest: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_OT_TIME,
  failure: { status: 100, messeger: 'Không kết nối được với hệ thống' },
};

/** Declares overtime; status 200 means accepted. */
export async function uploadTimeOT(
  ShopId: number,
  WorkDate: number,
  OTTime: number,
  Note: string,
  callback: (reply: UploadReply) => unknown,
) {
  if (!(await online())) return;
  await callback(await request(overtimeRequest, { body: { ShopId, WorkDate, Note, OTTime } }));
}
