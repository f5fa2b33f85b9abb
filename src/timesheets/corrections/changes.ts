import type { Checks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import { serverPath } from '@/storage/photos/address';
import type { Reason } from '../masterLists';
import type { DayChange, EvidenceEntry, IssueDay } from './days';

/** What an employee enters for a proposal. */
export interface Proposal {
  reason?: Reason;
  /** The reason in the employee's own words. */
  ownReason: string;
  shiftCode: string;
  /** The name of a shift that was picked here. */
  shiftName?: string;
  note: string;
}

interface Photo {
  photoDate: number | null;
  photoPath: string | null;
}

/** A question to the user, and the change that is sent if they agree. */
export interface Plan {
  question: string;
  change: DayChange;
}

export const isOwn = (reason: Reason | undefined) => Number(reason?.Code) === 5;

/** What the user has changed; a reason that was taken back is null. */
export type Entry = Partial<Omit<Proposal, 'reason'>> & { reason?: Reason | null };

/** The proposal for a day: the user's entries and, for the rest, what was last sent. */
export function proposalIn({ subNote, shiftCode, submitNote }: IssueDay, entry: Entry): Proposal {
  const sent = subNote ? { Code: 0, Reason: subNote } : undefined;
  return {
    reason: (entry.reason === undefined ? sent : entry.reason) ?? undefined,
    ownReason: entry.ownReason ?? subNote ?? '',
    shiftCode: entry.shiftCode ?? shiftCode ?? '',
    shiftName: entry.shiftName,
    note: entry.note ?? submitNote ?? '',
  };
}

/** The length without spaces. */
const lengthOf = (text: string) => text.replaceAll(' ', '').length;

const idsOf = ({ employeeId, workDate, tabId }: IssueDay) => ({ employeeId, workDate, tabId });

const refusal = (text: string, field?: string) => ({ text, by: 'toast' as const, at: field ? { field } : undefined });

/** What is checked before a proposal is sent. */
export const proposalChecks: Checks<{ day: IssueDay; proposal: Proposal }> = [
  ({ day, proposal }) => !proposal.reason && refusal(`Chọn lí do trước khi gửi, ngày ${day.workDate}!!!`),
  ({ day, proposal: { reason, ownReason } }) => {
    if (!isOwn(reason) || lengthOf(ownReason) >= 10) return;
    const fault = ownReason ? 'Nhập lí do khác ít nhất 10 kí tự' : 'Nhập lí do khác trước khi gửi';
    return refusal(`${fault}, ngày ${day.workDate}!!!`, 'ownReason');
  },
];

const askAbout = (what: string, { workDate }: IssueDay) => `Bạn chắc chắn muốn ${what} đề xuất ngày : ${workDate}?`;

export function proposalOf(day: IssueDay, proposal: Proposal, photos: readonly Photo[]): Plan {
  const { reason, ownReason, note, shiftCode } = proposal;
  const subNote = isOwn(reason) ? ownReason : reason?.Reason;
  return {
    question: askAbout('gửi', day),
    change: {
      ...idsOf(day),
      statusId: 2,
      subNote,
      note,
      notify: phrase`Nhân viên ${day.employeeName} vừa gửi đề xuất chấm công ngày ${day.workDate} với lí do :  ${subNote}`,
      shiftCode,
      evidence: JSON.stringify(evidenceOf(photos)),
    },
  };
}

const evidenceOf = (photos: readonly Photo[]): EvidenceEntry[] =>
  photos
    .filter(({ photoPath }) => photoPath)
    .map(({ photoDate, photoPath }) => serverPath(photoDate, photoPath))
    .map((path) => ({ photo: path, photoPath: path }));

/** Withdraws a proposal. The day keeps what was proposed for it. */
export const withdrawalOf = (day: IssueDay): Plan => ({
  question: askAbout('hủy', day),
  change: {
    ...idsOf(day),
    statusId: 1,
    subNote: day.subNote ?? undefined,
    note: day.submitNote ?? '',
    notify: phrase`Nhân viên ${day.employeeName} vừa hủy đề xuất chấm công ngày ${day.workDate}  `,
    shiftCode: day.shiftCode ?? '',
    evidence: day.evidence || '[]',
  },
});

const decisions = { 3: 'đồng ý', 4: 'từ chối' } as const;
export type Decision = keyof typeof decisions;

/** What a manager's decision needs. */
export const decisionChecks: Checks<{ day: IssueDay; note: string; decision: Decision }> = [
  ({ day, note, decision }) => {
    if (lengthOf(note) >= shortestNote) return;
    const fault = note ? 'Nhập ghi chú ít nhất 5 kí tự' : `Nhập ghi chú khi ${decisions[decision]}`;
    return refusal(`${fault}, ngày ${day.workDate}!!!`, 'note');
  },
];

export function decisionOf(day: IssueDay, note: string, decision: Decision): Plan {
  const verb = decisions[decision];
  return {
    question: phrase`Bạn chắc chắn muốn ${verb} đề xuất của nhân viên : ${day.employeeName} ngày : ${day.workDate}?`,
    change: {
      ...idsOf(day),
      statusId: decision,
      note,
      notify: `Người quản lí đã ${verb} đề xuất chấm công ngày ${day.workDate} với lí do : ${note}`,
    },
  };
}
