import type { CopyFolder } from '@/core/files/viewer';
import { type Flag, isOn, listIn } from '@/core/format/read';
import type { Employee as SignedIn } from '@/core/session/record';
import { Employee } from '@/storage/employee/Employee';
import type { Id } from '@/storage/rawReports/rawReports';

/** What differs between a resignation and maternity leave. */
export interface LeaveKind {
  title: string;
  /** The name of the leave, for use in sentences. */
  name: string;
  noReason: string;
  workingStatus: 3 | 4;
  photoType: 'LEAVE_JOB' | 'MATERNITY_LEAVE';
  /** The type of the PDF letter on the server. `copies` is the folder for its copies on the phone. */
  fileType: 'resign' | 'maternity';
  copies: CopyFolder;
  /** The employee has to enter the first day back at work. */
  hasReturn: boolean;
  /** Loads the employee's own requests, the current one first. */
  load: () => ReturnType<typeof Employee.getResignInfo>;
  send: typeof Employee.sendEmployeeResigns;
}

export const resignation: LeaveKind = {
  title: 'Xin nghỉ việc',
  name: 'nghỉ việc',
  noReason: 'Bạn chưa chọn lí do nghỉ việc!!!',
  workingStatus: 3,
  photoType: 'LEAVE_JOB',
  fileType: 'resign',
  copies: 'Resign',
  hasReturn: false,
  load: () => Employee.getResignInfo('EmployeeBreak'),
  send: Employee.sendEmployeeResigns,
};

export const maternityLeave: LeaveKind = {
  title: 'Xin nghỉ thai sản',
  name: 'nghỉ thai sản',
  noReason: 'Bạn chưa chọn lí do xin nghỉ!!!',
  workingStatus: 4,
  photoType: 'MATERNITY_LEAVE',
  fileType: 'maternity',
  copies: 'Maternity',
  hasReturn: true,
  load: () => Employee.getMaternityInfo('EmployeeMaternity'),
  send: Employee.sendEmployeeMaternity,
};

/** What the profile hands over: who asks, and what the server allows. */
export interface LeaveParams {
  employeeInfo?: Partial<SignedIn>;
  minDateResign?: Flag;
  minDateMaternity?: Flag;
  selectPastDate?: Flag;
  isCheckFile?: Flag;
  resignLetterSample?: string | null;
  resignConfirmNote?: string | null;
  reasonMaternityDefault?: string | null;
  maxMonthMaternity?: Flag;
}

export type LeaveRules = ReturnType<typeof rulesIn>;

export const rulesIn = (params: LeaveParams) => ({
  /** The leave must begin more than this number of days from today; 0 means no limit. */
  minDays: Number(params.minDateResign ?? params.minDateMaternity) || 0,
  mayBePast: isOn(params.selectPastDate),
  needsLetter: isOn(params.isCheckFile ?? 1),
  /** The longest time until the employee is back. */
  maxMonths: Number(params.maxMonthMaternity) || 6,
  /** The reason that is chosen by default. */
  reasonId: listIn<{ id: Id }>(params.reasonMaternityDefault)?.[0]?.id,
});
