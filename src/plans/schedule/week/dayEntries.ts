import type { Check, Checks } from '@/core/checks/checks';
import { shortestNote } from '@/core/format/validation';
import type { ScheduleLeaveType, StorePlanRow } from '@/storage/plans/WorkingPlanAPI';

/** Entries for days that are not part of a change yet. They are kept when the sheet of a day closes. */
export interface DayEntries {
  tab: number;
  /** The reason for new times of stores. */
  reason: string;
  /** Null until the field is used, and after its clear button was pressed. */
  leaveReason: string | null;
  leaveType?: ScheduleLeaveType;
  photoNote: string;
  /** No change contains `reason` yet. */
  isReasonNew: boolean;
}

export const noEntries: DayEntries = { tab: 0, reason: '', leaveReason: null, photoNote: '', isReasonNew: false };

/** Whether something was entered that no change contains. */
export const isUnconfirmed = ({ isReasonNew, leaveReason, leaveType }: DayEntries) =>
  isReasonNew || !!leaveReason || !!leaveType;

/**
 * Returns the entries after leave was confirmed. A reason for stores that was entered in the same sheet is no longer
 * needed, but one from before still waits for a change.
 */
export const withLeaveTaken = (entries: DayEntries, opened: DayEntries): DayEntries => ({
  ...entries,
  tab: 0,
  leaveReason: null,
  leaveType: undefined,
  isReasonNew: entries.isReasonNew && opened.isReasonNew,
});

/** Makes a check that shows a warning and leads to the field. */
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
