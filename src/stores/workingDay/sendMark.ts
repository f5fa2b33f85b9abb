import type { Check } from '@/core/checks/checks';
import { isVietnamTimeZone, WRONG_TIME_ZONE } from '@/core/clock/clock';
import { emit } from '@/core/events/events';
import { today } from '@/core/format/dates';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf } from '@/core/request/reply';
import { holding } from '@/core/view/unsaved';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import type { WorkDayMark } from '@/storage/attendance/workDay';
import { downloadMasterData } from '@/storage/download/masterData';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { workingInfo } from '@/storage/visits/workingDay';

/** "1" starts the working day, "Z" ends it. */
export type DayCode = WorkDayMark['shopCode'];

export const dayQuestions: Record<DayCode, readonly [title: string, text: string]> = {
  '1': ['Thông báo', 'Bạn có muốn bắt đầu ngày làm việc không?'],
  Z: ['Thông báo', 'Bạn có muốn kết thúc ngày làm việc không?'],
};

export const inVietnam: Check<unknown> = () => !isVietnamTimeZone() && { text: WRONG_TIME_ZONE };

const thanks: Record<DayCode, string> = {
  '1': 'Chúc bạn ngày mới làm việc vui vẻ',
  Z: 'Hôm nay, bạn đã hoàn thành công việc của mình',
};

/** What the server has of a mark: sent once more, it would count from a later time. */
type Standing = 'there' | 'missing' | 'unknown';

/** The stores tell it. */
async function standingOf(shopCode: DayCode): Promise<Standing> {
  const end = await downloadMasterData();
  const { isStartAction, isEndAction } = await workingInfo();
  if (shopCode === '1' ? isStartAction : isEndAction) return 'there';
  return end === 'done' ? 'missing' : 'unknown';
}

const mayBeThere = 'Chưa kiểm tra được hệ thống đã ghi nhận lần gửi trước hay chưa. Gửi lại có thể làm thay đổi giờ.';

interface Mark extends Omit<WorkDayMark, 'latlong'> {
  position: Position;
}

/** Starts or ends the day on the server, which the phone then follows; answers whether it did. */
export async function sendMark({ position: { latitude, longitude }, ...mark }: Mark): Promise<boolean> {
  const { shopCode } = mark;
  // Outlasts the application, which may be closed over a long wait.
  const unanswered = `DAY MARK ${today()} ${shopCode}`;
  const send = async (): Promise<Standing> => {
    await writeDraft(unanswered, mark);
    const reply = await AttendantAPI.StartStopWork({ ...mark, latlong: `${latitude},${longitude}` });
    if (statusOf(reply) === 200) return 'there';
    // No answer, or a server that has failed: it may have taken the mark.
    return statusOf(reply) >= 500 ? standingOf(shopCode) : 'missing';
  };
  let standing = (await readDraft(unanswered)) ? await standingOf(shopCode) : 'missing';
  if (standing === 'unknown' && !(await confirm('Chú ý', mayBeThere, 'Gửi lại', 'Không'))) return false;
  if (standing !== 'there') standing = await holding(send());
  if (standing !== 'unknown') await removeDraft(unanswered);
  if (standing !== 'there') {
    ToastError('Lỗi chưa thực hiện được', 'Error', 'top');
    return false;
  }
  emit('RELOAD_WORKING_STATUS');
  ToastSuccess(thanks[shopCode], 'Thông báo', 'top');
  return true;
}
