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

/** An employee as the supervisor corrects him; the days are "YYYY-MM-DD", and "" for none. */
export interface Entry extends ManagedEmployee {
  fromDate: string;
  toDate: string;
  detailReasonId?: Id;
  detailReasonName?: string | null;
}

export interface Facts {
  entry: Entry;
  /** As the server has him. */
  known: Entry;
  settings: Settings;
  /** How many are photographed for his resignation. */
  letters: number;
}

/** Where the forms of the two lists differ. */
export interface FormKind {
  /** Of its drafts. */
  name: string;
  address: 'city' | 'address';
  /** What is said about a resignation. */
  note: 'notes' | 'noteResign';
  longestPhone?: number;
  /** How letters of the library tell when they were picked. */
  lettersPickedAs?: MomentAs;
  /** The photo, the account and a detailed reason are changed here, too. */
  isFull: boolean;
  /** A new status begins today; otherwise the supervisor says when. */
  beginsToday: boolean;
  checks: Checks<Facts>;
  /** A resignation goes as a request of its own; with nothing else to change an update may be left out. */
  isRequest: (settings: Settings) => boolean;
  mayEndThere: boolean;
  dayOf: (day: string) => Flag;
  /** The same in what the employee is told. */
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
/** Whoever has resigned before is only corrected. */
export const resignsNow = ({ entry, known }: Pick<Facts, 'entry' | 'known'>) => isResigned(entry) && !isResigned(known);

export const entryOf = (employee: ManagedEmployee): Entry => ({
  ...employee,
  workingStatusId:
    employee.workingStatusId ??
    statusesOf(employee).find(({ itemName }) => itemName === employee.workingStatusName)?.Id ??
    null,
  // Some servers write it as a number.
  mobile: String(employee.mobile ?? '').replaceAll(/\s/g, ''),
  fromDate: dayIn(employee.fromDate),
  toDate: dayIn(employee.toDate),
});

/** What another status changes. The one that the employee has comes back with its period. */
export function withStatus({ Id, itemName }: WorkingStatus, known: Entry, { beginsToday }: FormKind): Partial<Entry> {
  const status = { workingStatusId: Id, workingStatusName: itemName };
  if (isOn(known.workingStatusId, Id)) return { ...status, fromDate: known.fromDate, toDate: known.toDate };
  if (Id === resigned) return { ...status, fromDate: todayText(), toDate: '' };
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

/** A check of one field, to which a refusal leads. */
export const refusing =
  (text: string, field: keyof Entry | 'letters', isWrong: (facts: Facts) => boolean): Check<Facts> =>
  (facts) =>
    isWrong(facts) && { title: 'Chú ý', text, at: { field } };

export const lacksLetter = ({ settings, letters, ...facts }: Facts) =>
  settings.isShowResign && settings.isCheckResignImage && resignsNow(facts) && !letters;
