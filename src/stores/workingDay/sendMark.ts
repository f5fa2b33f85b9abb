import type { Check } from '@/core/checks/checks';
import { isVietnamTimeZone, WRONG_TIME_ZONE } from '@/core/clock/clock';
import { emit } from '@/core/events/events';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { statusOf } from '@/core/request/reply';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import type { WorkDayMark } from '@/storage/attendance/workDay';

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

interface Mark extends Omit<WorkDayMark, 'latlong'> {
  position: Position;
}

/** Starts or ends the day on the server, which the phone then follows; answers whether it did. */
export async function sendMark({ position: { latitude, longitude }, ...mark }: Mark): Promise<boolean> {
  const reply = await AttendantAPI.StartStopWork({ ...mark, latlong: `${latitude},${longitude}` });
  if (statusOf(reply) !== 200) {
    ToastError('Lỗi chưa thực hiện được', 'Error', 'top');
    return false;
  }
  emit('RELOAD_WORKING_STATUS');
  ToastSuccess(thanks[mark.shopCode], 'Thông báo', 'top');
  return true;
}
