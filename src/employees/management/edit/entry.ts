import { todayText } from '@/components/calendar/days';
import type { Check, Checks } from '@/core/checks/checks';
import { type Flag, isOn, listIn } from '@/core/format/read';
import type {
  EmployeeStatusUpdate,
  ManagedEmployee,
  WorkingStatus,
  WorkingStatusReason,
} from '@/storage/employee/Employee';
import type { MomentAs } from '@/storage/photos/newPhoto';
import type { Id } from '@/storage/rawReports/rawReports';
import { dayIn } from '../../parts/days';
import type { Settings } from '../settings';

/** An employee with the supervisor's changes. Days are "YYYY-MM-DD", or "" for none. */
export interface Entry extends ManagedEmployee {
  fromDate: string;
  toDate: string;
  detailReasonId?: Id;
  detailReasonName?: string | null;
}

export interface Facts {
  entry: Entry;
  /** The employee's data on the server. */
  known: Entry;
  settings: Settings;
  /** The number of photos of the resignation letter. */
  letters: number;
}

/** What differs between the form of the list of all employees and that of the list by groups. */
export interface FormKind {
  /** The beginning of the names of the form's drafts. */
  name: string;
  address: 'city' | 'address';
  /** The column of the note on a resignation. */
  note: 'notes' | 'noteResign';
  longestPhone?: number;
  /** How the time of a letter from the photo library is saved. */
  lettersPickedAs?: MomentAs;
  /** The form also changes the photo, the account and the detailed reason. */
  isFull: boolean;
  /** A new status gets today as its period. Otherwise the supervisor has to choose one. */
  beginsToday: boolean;
  checks: Checks<Facts>;
  /** A resignation is sent as a request of its own. With `mayEndThere`, an update follows only if more has changed. */
  isRequest: (settings: Settings) => boolean;
  mayEndThere: boolean;
  dayOf: (day: string) => Flag;
  /** Like `dayOf`, for the notification. */
  dayInNotice: (day: string) => Flag;
  updateOf: (facts: Omit<Facts, 'letters'>) => EmployeeStatusUpdate;
}

const resigned = 3;
const permanent = 'Nhân viên chính thức';

export const statusesOf = ({ workingStatusList }: ManagedEmployee) => listIn<WorkingStatus>(workingStatusList) ?? [];
export const reasonsOf = ({ workingStatusReason }: ManagedEmployee) =>
  listIn<WorkingStatusReason>(workingStatusReason) ?? [];

export const isResigned = ({ workingStatusId }: ManagedEmployee) => isOn(workingStatusId, resigned);
export const isPermanent = ({ workingStatusName }: ManagedEmployee) => workingStatusName === permanent;
/** False for an employee who had already resigned and is only corrected. */
export const resignsNow = ({ entry, known }: Pick<Facts, 'entry' | 'known'>) => isResigned(entry) && !isResigned(known);

export const entryOf = (employee: ManagedEmployee): Entry => ({
  ...employee,
  // Some servers write 0 for an id that they leave out.
  workingStatusId:
    employee.workingStatusId ||
    (statusesOf(employee).find(({ itemName }) => itemName === employee.workingStatusName)?.Id ??
      employee.workingStatusId ??
      null),
  // Some servers write it as a number.
  mobile: String(employee.mobile ?? '').replaceAll(/\s/g, ''),
  fromDate: dayIn(employee.fromDate),
  toDate: dayIn(employee.toDate),
});

/** Returns what changes with another status. The status that the employee has on the server gets its period back. */
export function withStatus({ Id, itemName }: WorkingStatus, known: Entry, { beginsToday }: FormKind): Partial<Entry> {
  const status = { workingStatusId: Id, workingStatusName: itemName };
  if (isOn(known.workingStatusId, Id)) return { ...status, fromDate: known.fromDate, toDate: known.toDate };
  if (isOn(Id, resigned)) return { ...status, fromDate: todayText(), toDate: '' };
  const start = beginsToday && itemName !== permanent ? todayText() : '';
  return { ...status, fromDate: start, toDate: start };
}

/** What both forms send. */
export const personOf = ({ employeeId, fisrtName, lastName, gender, mobile, email, status }: Entry) => ({
  employeeId,
  fullName: `${lastName ?? ''} ${fisrtName ?? ''}`,
  fisrtName: fisrtName ?? '',
  lastName: lastName ?? '',
  gender,
  mobile: mobile ?? '',
  email: email ?? '',
  status,
});

/** Makes a check of one field. If it refuses, the user is taken to the field. */
export const refusing =
  (text: string, field: keyof Entry | 'letters', isWrong: (facts: Facts) => boolean): Check<Facts> =>
  (facts) =>
    isWrong(facts) && { title: 'Chú ý', text, at: { field } };

export const lacksLetter = ({ settings, letters, ...facts }: Facts) =>
  settings.isShowResign && settings.isCheckResignImage && resignsNow(facts) && !letters;
