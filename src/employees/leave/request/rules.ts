import { dayText, todayText } from '@/components/calendar/days';
import type { Check, Checks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { getProfileEmployee, type ResignFile, type ResignRequest } from '@/storage/employee/Employee';
import type { Id } from '@/storage/rawReports/rawReports';
import { dayIn } from '../../parts/days';
import type { LeaveKind, LeaveRules } from './kinds';

/** What the employee fills in; the days are "YYYY-MM-DD". */
export interface LeaveEntry {
  reasonId: Id | undefined;
  notes: string;
  fromDate: string;
  /** The first day back at work. Today stands for one that is not chosen yet. */
  toDate: string;
  file: ResignFile | null;
}

export const emptyEntry = ({ reasonId }: LeaveRules): LeaveEntry => ({
  reasonId,
  notes: '',
  fromDate: todayText(),
  toDate: todayText(),
  file: null,
});

/** A request of the server, as the form shows it. */
export function entryOf({ reasonId, notes, fromDate, toDate, resignFile }: ResignRequest): LeaveEntry {
  const file = recordIn<ResignFile>(resignFile);
  return {
    reasonId,
    notes: notes ?? '',
    fromDate: dayIn(fromDate),
    toDate: dayIn(toDate ?? fromDate),
    file: file?.filePath ? (file as ResignFile) : null,
  };
}

/** The latest day on which somebody may be back. */
export const lastReturn = (fromDate: string, { maxMonths }: LeaveRules) =>
  dayText(dayjs(fromDate).add(maxMonths, 'month'));

export const returnFault = (toDate: string, fromDate: string, rules: LeaveRules) =>
  toDate > lastReturn(fromDate, rules)
    ? `Ngày đi làm lại phải nằm trong vòng ${rules.maxMonths} tháng kể từ ngày nghỉ!`
    : undefined;

interface LeaveFacts {
  kind: LeaveKind;
  rules: LeaveRules;
  entry: LeaveEntry;
  /** The number of photographed letters. */
  letters: number;
  employeeId: number;
}

const refusal = (text: string, field: keyof LeaveEntry) =>
  ({ text, title: 'Thông báo', by: 'toast', at: { field } }) as const;

const ofReturn =
  (check: Check<LeaveFacts>): Check<LeaveFacts> =>
  (facts) =>
    facts.kind.hasReturn && check(facts);

/** What is checked before a request is sent. */
export const leaveChecks: Checks<LeaveFacts> = [
  ({ kind, entry }) => !entry.reasonId && refusal(kind.noReason, 'reasonId'),
  ({ entry }) => !entry.notes && refusal('Bạn chưa nhập lí do chi tiết!!!', 'notes'),
  ({ entry }) =>
    entry.notes.length < shortestNote && refusal('Bạn nhập lí do chi tiết quá ngắn, tối thiểu 5 kí tự!!!', 'notes'),
  ({ entry, rules }) =>
    !rules.mayBePast && entry.fromDate <= todayText() && refusal('Ngày nghỉ phải lớn hơn ngày hiện tại', 'fromDate'),
  ({ entry, rules: { minDays } }) =>
    minDays > 0 &&
    dayjs(entry.fromDate).diff(todayText(), 'day') <= minDays &&
    refusal(`Ngày nghỉ phải sau ${minDays} ngày so với ngày hiện tại!`, 'fromDate'),
  ofReturn(({ entry }) => entry.toDate === todayText() && refusal('Bạn chưa chọn ngày đi làm lại!', 'toDate')),
  ofReturn(
    ({ entry }) => entry.toDate <= entry.fromDate && refusal('Bạn ngày đi làm lại phải lớn hơn ngày nghỉ!', 'toDate'),
  ),
  ofReturn(({ entry, rules }) => {
    const fault = returnFault(entry.toDate, entry.fromDate, rules);
    return !!fault && refusal(fault, 'toDate');
  }),
  async ({ kind, rules, entry, letters, employeeId }) => {
    const employee = await getProfileEmployee(employeeId).catch(({ message }: Error) => message);
    if (typeof employee === 'string') return { text: employee, by: 'toast' };
    const isOnTrial = Number(employee.workingStatusId) === 1;
    const text = `Bạn chưa chụp hình/chọn file PDF đơn xin ${kind.name}!!!`;
    return !isOnTrial && rules.needsLetter && !letters && !entry.file && { text, by: 'toast', at: { field: 'file' } };
  },
];

/** The text of the notification that the server sends about a request. */
export const noticeOf = (kind: LeaveKind, what: 'gửi' | 'huỷ', employeeName: string | undefined) =>
  phrase`Nhân viên ${employeeName} đã ${what} yêu cầu xin ${kind.name} vào ${dayjs().format('YYYY-MM-DD HH:mm')}.`;

const sentDay = (day: string) => day.replaceAll('-', '');

export const requestOf = ({ kind, entry, employeeId }: LeaveFacts): Partial<ResignRequest> => ({
  employeeId,
  workingStatus: kind.workingStatus,
  fromDate: sentDay(entry.fromDate),
  ...(kind.hasReturn && { toDate: sentDay(entry.toDate) }),
  notes: entry.notes,
  reasonId: entry.reasonId,
  resignFile: JSON.stringify(entry.file ?? {}),
  confirm: 3,
});
