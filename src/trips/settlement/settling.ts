import { agrees, type Place, runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { MessageInfo } from '@/core/overlay/dialogs';
import type { Answer } from '@/core/request/ask';
import type { Sent } from '@/storage/send/sendNew';
import { SaveNextBill, SendInvoice } from '@/storage/trips/trips';
import type { Parts } from './bill/amounts';
import type { CostTab, TripBillDetail, TripCostRecord } from './bills';
import type { Month } from './documents';

/** An action on the costs of a trip, with the texts for the user and what is sent. */
export interface Settling {
  /** The message if the note is missing. Without this text, no note is needed. */
  noteWanted?: string;
  question: string;
  send: (body: object) => Promise<Answer>;
  body: { note?: string | null; [member: string]: unknown };
  done: string;
  failed: string;
}

type Ids = Pick<TripBillDetail, 'detailId' | 'billInfoId'>;

const cancelling = {
  noteWanted: 'Bạn chưa nhập ghi chú khi bỏ quyết toán!',
  question: 'Bạn chắc chắn muốn bỏ quyết toán?',
  send: SendInvoice,
  done: 'Bỏ quyết toán thành công!',
  failed: 'Xảy ra lỗi khi Bỏ quyết toán chứng từ',
};

const carrying = {
  question: 'Bạn chắc chắn muốn chuyển sang kỳ sau?',
  send: SaveNextBill,
  done: 'Cập nhật chuyển kỳ sau thành công!',
  failed: 'Xảy ra lỗi khi chuyển kỳ sau!',
};

// Actions in the list of a month.

export const cancel = ({ detailId }: Ids, note: string): Settling => ({
  ...cancelling,
  body: { detailId, note, sendType: 'cancel' },
});

export const carryOver = ({ billInfoId, detailId }: Ids, note: string, { month, year }: Month): Settling => ({
  ...carrying,
  body: { note, typeNext: 'trip', month, year, billInfoId, detailId },
});

/** Confirms that all bills have been handed in. */
export const submit = ({ detailId }: Ids, note: string, hasBills: boolean): Settling => ({
  question: hasBills
    ? 'Bạn có chắc chắn muốn gửi xác nhận là đã gửi hết chứng từ?'
    : 'Chuyến đi chưa được đính kèm hóa đơn bạn có muốn tiếp tục gửi?',
  send: SendInvoice,
  body: { detailId, note, sendType: 'submit' },
  done: 'Gửi xác nhận thành công!',
  failed: 'Xảy ra lỗi khi Gửi xác nhận chứng từ',
});

// Actions for a whole trip, next to its bills.

export const cancelTrip = ({ detailId, billInfoId }: Ids, note: string): Settling => ({
  ...cancelling,
  body: { detailId, note, typeCancel: 'trip', billInfoId, sendType: 'cancel' },
});

export const carryOverTrip = (ids: Ids, note: string, month: Month): Settling => ({
  ...carryOver(ids, note, month),
  noteWanted: 'Bạn chưa nhập ghi chú khi chuyển kỳ sau!',
});

// Actions for costs of one kind.

export const saveCost = (cost: TripCostRecord, { nameVN }: CostTab): Settling => ({
  noteWanted: Number(cost.isRequestNote) === 1 ? phrase`Bạn chưa nhập ghi chú khi gửi ${nameVN}!` : undefined,
  question: 'Bạn chắc chắn gửi thay đổi?',
  send: SendInvoice,
  body: { ...cost, sendType: 'save' },
  done: phrase`Cập nhật thông tin ${nameVN} thành công`,
  failed: phrase`Xảy ra lỗi khi cập nhật thông tin ${nameVN}`,
});

export const cancelCost = ({ billInfoId, detailId }: Ids, { note, itemId }: TripCostRecord): Settling => ({
  ...cancelling,
  body: { billInfoId, detailId, note, typeCancel: 'item', itemId, sendType: 'cancel' },
  failed: 'Xảy ra lỗi khi Bỏ quyết toán hoá đơn chứng từ',
});

export const carryOverCost = (
  { billInfoId, detailId }: Ids,
  cost: Pick<TripCostRecord, 'itemId'> & Parts & { note: string },
  { month, year }: Month,
  { nameVN }: CostTab,
): Settling => ({
  noteWanted: 'Bạn chưa nhập ghi chú khi chuyển kì sau!',
  question: phrase`Bạn chắc chắn muốn chuyển ${nameVN} sang kỳ sau?`,
  send: SaveNextBill,
  body: { ...cost, typeNext: 'item', month, year, billInfoId, detailId },
  done: phrase`Cập nhật thông tin ${nameVN} thành công`,
  failed: phrase`Xảy ra lỗi khi chuyển kỳ sau ${nameVN}`,
});

/** Asks the user, sends, and tells them the outcome. Undefined if nothing was sent. `deliver` replaces `send`. */
export async function settle(
  { noteWanted, question, send, body, done, failed }: Settling,
  showPlace: (place: Place) => void,
  deliver: (body: object) => Promise<(Answer & Pick<Sent<object>, 'isFound'>) | undefined> = send,
): Promise<Answer | undefined> {
  const note = String(body.note ?? '');
  const refusal = noteWanted && note.length < shortestNote && (note ? 'Ghi chú phải lớn hơn 5 kí tự' : noteWanted);
  const checks = [() => refusal && { text: refusal, at: { field: 'note' } }, agrees('Xác nhận', question, 'Đồng ý')];
  if (!(await runChecks(checks, undefined, { showPlace }))) return undefined;
  const answer = await deliver(body);
  if (!answer) return undefined;
  const { isAccepted, isFound, text } = answer;
  MessageInfo(isFound ? text : isAccepted ? done : [failed, text].filter(Boolean).join('\n'));
  return answer;
}
