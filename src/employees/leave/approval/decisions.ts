import type { Checks } from '@/core/checks/checks';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { shortestNote } from '@/core/format/validation';
import type { ResignRequest } from '@/storage/employee/Employee';

/** What a supervisor has entered for a request. */
export type Decision = Pick<Partial<ResignRequest>, 'isConfirm' | 'confirmNote' | 'fromDate'>;

export const answers = [
  { answer: 1, name: 'Đồng ý', color: 'success' },
  { answer: 0, name: 'Từ chối', color: 'danger' },
] as const;

const answerIn = ({ isConfirm }: ResignRequest) => answers.find(({ answer }) => answer === isConfirm);

const refusal = (row: ResignRequest, text: string, field: keyof Decision) =>
  ({ text, by: 'toast', at: { row, field } }) as const;

/** What a decision needs: a refusal also says why. */
export const decisionChecks: Checks<ResignRequest> = [
  (row) => !answerIn(row) && refusal(row, 'Bạn chưa chọn đồng ý/từ chối yêu cầu', 'isConfirm'),
  (row) => {
    if (answerIn(row)?.answer !== 0) return;
    const note = row.confirmNote ?? undefined;
    if (note === undefined) return refusal(row, 'Bạn chưa ghi chú lí do từ chối', 'confirmNote');
    return note.length < shortestNote && refusal(row, 'Ghi chú quá ngắn, ít nhất 5 kí tự', 'confirmNote');
  },
];

/** The request with the decision on it. */
export function decided(row: ResignRequest, supervisor: string | undefined): ResignRequest {
  const { answer, name } = answerIn(row) ?? answers[1];
  const now = dayjs().format('YYYY-MM-DD HH:mm');
  return {
    ...row,
    confirm: answer,
    confirmContent: name,
    confirmDate: now,
    notifyContent: phrase`Quản lí ${supervisor} đã ${name} yêu cầu xin nghỉ việc vào ${now}.`,
  };
}

/**
 * The employee's new values after an approval. Without them, a list would send the old ones back with the next
 * correction.
 */
export const resignedBy = ({ employeeId, workingStatus, fromDate, reasonId, reasonResign }: ResignRequest) => ({
  employeeId,
  workingStatusId: workingStatus,
  workingStatusName: 'Nghỉ việc',
  fromDate,
  toDate: null,
  reasonId,
  reasonName: reasonResign ?? null,
});
