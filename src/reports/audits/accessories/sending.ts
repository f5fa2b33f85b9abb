import { type Checks, online } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { getLstAccessResult, getLstAccessUpload, type ProfileAnswer } from '@/storage/audits/accessories/answers';
import { hasUnsent, type Waiting } from '../../kit/frame/unsent';
import type { ReportOf } from '../../kit/frame/useVisitReport';
import { isShortNote } from '../../kit/rules/entries';
import { eachRow, type RowRule } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';
import { changeFault, SHORT } from './rules';

interface Facts extends Waiting {
  rows: readonly ProfileAnswer[];
}

export async function readUnsent({ visit }: ReportOf): Promise<Facts> {
  const rows = await getLstAccessUpload(visit.workId);
  return { visit, unsent: rows, rows };
}

const refused = (text: string | false | undefined, field: string) =>
  !!text && { text, title: 'Thông báo', at: { field } };
const answerIsRight: RowRule<ProfileAnswer> = (answer) => refused(changeFault(answer), String(answer.itemId));
const noteIsRight: RowRule<ProfileAnswer> = ({ note }) => refused(isShortNote(note ?? '') && SHORT, 'note');

export const checks: Checks<Facts> = [
  online('toast'),
  hasUnsent(
    ({ workId }) => getLstAccessResult(workId),
    () => ToastError('Vui lòng làm báo cáo sau đó thử lại.'),
  ),
  eachRow<Facts>(answerIsRight, noteIsRight),
  sureToSend,
];
