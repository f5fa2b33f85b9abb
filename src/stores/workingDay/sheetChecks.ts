import { type Check, clockIsRight, online } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import type { Position } from '@/platform/location/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { ATTENDANT_API } from '@/storage/attendance/workDay';
import { storeSettings } from '@/storage/visits/storeSettings';
import type { WorkingInfo } from '@/storage/visits/workingDay';
import { type DayCode, inVietnam } from './sendMark';

/** The reasons for an unusual end of the day, as typed so far. */
export interface DayNotes {
  /** For an end without attendance. */
  note?: string | null;
  /** For an end before the planned time. */
  noteEarly?: string;
}

export interface SheetStep {
  code: DayCode;
  info: WorkingInfo;
  position: Position | undefined;
  address: string;
  notes: DayNotes;
}

/** The checks before the day starts or ends from the status sheet. */
export const sheetChecks: readonly Check<SheetStep>[] = [
  inVietnam,
  ({ address }) => !address && { text: 'Chưa lấy được địa chỉ hiện tại của bạn, Vui lòng kiểm tra và thử lại sau' },
  ({ position }) =>
    !(position?.latitude && position.longitude) && {
      text: 'Chưa lấy được vị trí hiện tại của bạn, Vui lòng kiểm tra lại vị trí và thử lại sau vài giây',
    },
  online('info'),
  async ({ code, info, notes }) =>
    code === 'Z' &&
    !notes.note &&
    (await lacksAttendance(info)) && { text: 'Vui lòng nhập lí do "Chưa hoàn thành chấm công"' },
  async ({ code, info, notes }) => {
    if (code !== 'Z' || notes.noteEarly || storeSettings(info.end).isNoteEarlyStop !== 1) return;
    const { isEarly, isCheckTimeOut } = await lastCheckOut(info, (error) => ToastError(error, 'Lỗi dữ liệu', 'top'));
    if (!isEarly || isCheckTimeOut !== 1) return;
    return {
      text: phrase`Bạn kết thúc thời gian làm việc trước ${plannedEnd(info)}, Vui lòng nhập lí do "Kết thúc ngày làm việc sớm" để hoàn thành công việc`,
    };
  },
  clockIsRight,
];

/** Whether the end of the day needs a reason because there is no attendance. */
export const lacksAttendance = async ({ end }: WorkingInfo) =>
  storeSettings(end).isNoteStop === 1 && !(await AttendantAPI.checkHaveAttendant());

/** When the day should end, as HH:mm. */
export const plannedEnd = ({ end }: WorkingInfo) => dayjs(end?.timeOut ?? null).format('HH:mm');

/**
 * Asks the server for today's last check-out. `isEarly` says whether it was at least a minute before the planned end.
 */
export async function lastCheckOut({ end }: WorkingInfo, tell?: (error: string) => void) {
  let isEarly = false;
  let isCheckTimeOut: number | undefined;
  await ATTENDANT_API.validTimeAttendant('OUT', (times, error) => {
    if (error) tell?.(error);
    // Without a reply, the current time counts.
    const { timeCheckOut = dayjs().format() } = times;
    isEarly = dayjs(timeCheckOut).diff(end?.timeOut ?? null, 'minute') < 0;
    isCheckTimeOut = Number(times.isCheckTimeOut);
  });
  return { isEarly, isCheckTimeOut };
}
