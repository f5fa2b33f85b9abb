import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf, textOf, type UploadReply } from '@/core/request/reply';
import type { ShopInfo } from '@/core/state/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { uploadTimeOT } from '@/storage/attendance/notes';
import { UpdateTimeOT } from '@/storage/photos/photoWrites';
import { getMasterlist } from '@/storage/queries/masterLists';
import { visitDate } from '@/storage/visitRows/visitDate';
import { showNoteSheet } from './NoteSheet';
import { type Answer, faultOfOvertime, hoursOf, type OvertimeSummary } from './noteRules';

/** Asks for the hours of overtime and the reason, and registers them. */
export async function askOvertime(store: Partial<ShopInfo>) {
  const shopId = store.shopId ?? 0;
  const day = visitDate(store);
  let summary: OvertimeSummary | undefined;
  void AttendantAPI.GetOTSummary<OvertimeSummary>(shopId, (rows) => {
    [summary] = rows;
  });

  const register = async (answer: Answer) => {
    const [hours, reason] = [hoursOf(answer), answer.text ?? ''];
    let kept = false;
    const keep = async (reply: UploadReply) => {
      // The overtime is also saved with the check-in, so that it is not registered twice.
      kept = statusOf(reply) === 200 && (await UpdateTimeOT(hours, reason, shopId, day, '0'));
      if (kept) ToastSuccess(textOf(reply));
      else ToastError('Lỗi khi gửi dữ liệu!');
    };
    await uploadTimeOT(shopId, day, hours, reason, keep);
    return kept;
  };
  void showNoteSheet({
    kind: 'OT',
    title: 'Đăng ký tăng ca',
    options: await getMasterlist('OT'),
    check: (answer) => faultOfOvertime(answer, summary),
    onAnswer: register,
  });
}
