import type { Check, Checks } from '@/core/checks/checks';
import { shortestNote } from '@/core/format/validation';
import type { ScheduleLeaveType, StorePlanRow } from '@/storage/plans/WorkingPlanAPI';

/** What is entered about days and not part of a change yet; it outlasts the sheet of a day. */
export interface DayEntries {
  tab: number;
  /** Why stores change their times. */
  reason: string;
  /** Nothing until the field is used, and when it is cleared. */
  leaveReason: string | null;
  leaveType?: ScheduleLeaveType;
  photoNote: string;
  /** The reason of stores waits for a change to take it; it stays for the next one. */
  isReasonNew: boolean;
}

export const noEntries: DayEntries = { tab: 0, reason: '', leaveReason: null, photoNote: '', isReasonNew: false };

/** Something is entered that no change has taken. */
export const isUnconfirmed = ({ isReasonNew, leaveReason, leaveType }: DayEntries) =>
  isReasonNew || !!leaveReason || !!leaveType;

/** On a day off no store needs the reason that was entered in its sheet; one from before waits for another day. */
export const withLeaveTaken = (entries: DayEntries, opened: DayEntries): DayEntries => ({
  ...entries,
  tab: 0,
  leaveReason: null,
  leaveType: undefined,
  isReasonNew: entries.isReasonNew && opened.isReasonNew,
});

/** Tells why not in a warning, and leads to the field. */
const warning =
  <Facts>(isWrong: (facts: Facts) => boolean, text: string, field?: string): Check<Facts> =>
  (facts) =>
    isWrong(facts) && { text, title: 'Chú ý', at: field ? { field } : undefined };

export const storeChecks: Checks<{ store: StorePlanRow; reason: string }> = [
  warning(({ store }) => !store.timeIn || !store.timeOut, 'Chưa chọn thời gian làm việc'),
  warning(({ store }) => store.timeIn === store.timeOut, 'Thời gian kết thúc phải lớn hơn thời gian bắt đầu'),
  warning(
    ({ store: { timeIn, timeOut } }) => String(timeOut) < String(timeIn),
    'Thời gian bắt đầu không được lớn hơn thời gian kết thúc',
  ),
  warning(
    ({ store, reason }) => Number(store.isCheckNote) === 1 && reason.length < shortestNote,
    'Vui lòng nhập lí do thay đổi thời gian làm việc (Tối thiểu 5 kí tự)',
    'reason',
  ),
];

export const leaveChecks: Checks<DayEntries> = [
  warning(({ leaveReason }) => leaveReason === null, 'Vui lòng nhập lý do nghỉ phép', 'leaveReason'),
  warning(
    ({ leaveReason }) => String(leaveReason).length < shortestNote,
    'Lý do nghỉ phép quá ngắn, vui lòng nhập lại (Tối thiểu 5 kí tự)',
    'leaveReason',
  ),
  warning(({ leaveType }) => !leaveType, 'Chưa chọn loại nghỉ phép'),
];
