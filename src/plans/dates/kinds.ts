import { dayjs } from '@/core/format/dates';
import { isOn } from '@/core/format/read';
import type { SrPlanRow } from './rows';

/** What differs between the screens that plan a date. */
export interface Kind {
  /** The first date that can be looked at. */
  minDate: string;
  /** Added to the number of the week for the server. */
  weeksAhead: 0 | 1;
  /** The members with the code and the group of a leave. */
  leaveFields: { id: string; group: string };
  /** The server may list the rows that a leave locks apart from the day's row. */
  hasLockList?: boolean;
  /** A reason for a day off also locks stores. */
  reasonLocks?: boolean;
  /** Whether a changed store needs its own reason where the day has none. */
  needsNote: (store: SrPlanRow, date: string) => boolean;
  nothingChanged: string;
  /** The user agrees before the plan is checked. */
  asksFirst?: boolean;
  /** Sends the leave as the day's shift type, and the day as changed. */
  leaveIsShift?: boolean;
  /** The state with which a changed store is sent: 3 waits for a decision, 1 is approved. */
  confirmPlan: 1 | 3;
  /** Pulling the list down reloads the date instead of going to today. */
  staysOnDate?: boolean;
  /** After a change the stores on the phone are updated. */
  changesStores?: boolean;
  leaveTitle: string;
  reasonTitle: string;
  /** Above the reason of the day. */
  reasonLabel: string;
  /** Shows stores without their number and without labels, with an edge in the colour of the plan. */
  isPlain?: boolean;
}

/** Compares only the number of the week, not the year. */
const isThisWeek = (date: string) => dayjs(date).isoWeek() === dayjs().isoWeek();

const salesStaff: Kind = {
  minDate: '2019-01-01',
  weeksAhead: 1,
  leaveFields: { id: 'ShiftCode', group: 'ShiftGroup' },
  needsNote: () => true,
  nothingChanged:
    'Bạn chưa có yêu cầu thay đổi lịch làm việc nào, vui lòng thay đổi trước khi gửi dữ liệu lên hệ thống',
  confirmPlan: 3,
  leaveTitle: 'Xin phép',
  reasonTitle: 'Lí do chuyển ca',
  reasonLabel: 'Lý do thay đổi',
};

const areaManager: Kind = {
  ...salesStaff,
  minDate: '2021-01-01',
  weeksAhead: 0,
  hasLockList: true,
  needsNote: ({ checkNote }) => isOn(checkNote),
  leaveTitle: 'Xin nghỉ phép',
};

export const kinds = {
  salesStaff,
  areaManager,
  /** Display staff approve their own stores. */
  displayStaff: { ...areaManager, confirmPlan: 1 },
  leader: {
    ...areaManager,
    confirmPlan: 1,
    needsNote: ({ checkNote }, date) => isOn(checkNote) && isThisWeek(date),
  },
  calendar: {
    ...salesStaff,
    leaveFields: { id: 'Code', group: 'Ref_Code' },
    reasonLocks: true,
    needsNote: (_, date) => isThisWeek(date),
    nothingChanged: 'Bạn chưa thực hiện thay đổi nào',
    asksFirst: true,
    leaveIsShift: true,
    reasonLabel: 'Lí do thay đổi',
    staysOnDate: true,
    isPlain: true,
  },
  secondCalendar: {
    ...salesStaff,
    hasLockList: true,
    needsNote: ({ checkNote, checkNoteOnClose, lastStatus }) =>
      isOn(checkNote) || (isOn(checkNoteOnClose) && lastStatus === 'DEL'),
    changesStores: true,
    reasonTitle: 'Lý do thay đổi',
  },
} satisfies Record<string, Kind>;
