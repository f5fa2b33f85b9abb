import { confirm } from '@/core/overlay/dialogs';
import { removeOne } from '@/core/view/doubleTap';
import { useBusy } from '@/core/view/useBusy';
import {
  deleteNoChangeRes,
  insertDisplayResult,
  removeAdded,
  replaceByNoChange,
} from '@/storage/audits/programmes/answers';
import { deleteItemPhotosAudit, deletePhotosAuditUploaded } from '@/storage/photos/photoWrites';
import { pickAddition } from './addItem';
import { typeOfItem } from './checks';
import { type AuditQuestion, HAS_CHANGED, isAnswered } from './questions';
import type { AuditRow } from './rows';
import type { Audit } from './useAudit';
import type { GroupVariant } from './variants';

const losesAnswers = 'Các câu trả lời và hình ảnh đã nhập sẽ bị xoá, Bạn có chắc chắn không ?';

/** What the user does in an audit beside typing. */
export function useGroupActions(variant: GroupVariant, audit: Audit) {
  const { programme, report, rewrite, edit } = audit;
  const { reportId, shopId, workDate, workId = null } = report.visit;
  const [, run] = useBusy();

  const noteNoChange = async () => {
    if (await replaceByNoChange(workId, programme.id)) {
      await deletePhotosAuditUploaded(reportId, shopId, workDate, programme.id);
    }
  };
  return {
    async answerQuestion(question: AuditQuestion, place: number, answer: boolean) {
      const endsAnswers = question.id === HAS_CHANGED && !answer && audit.rows.some(isAnswered);
      if (endsAnswers && !(await confirm('Chú ý', losesAnswers, 'Ok', 'Huỷ'))) return;
      audit.answer(place, answer);
      if (question.id !== HAS_CHANGED) return;
      void rewrite<unknown>(() => (answer ? deleteNoChangeRes(workId, programme.id) : noteNoChange()));
    },
    /** Another answer asks for other proof. */
    answerItem(row: AuditRow, kpi3: number) {
      edit(row, { kpi3, kpi2: null });
      const isGone = variant.hasProof && (kpi3 === 0 || kpi3 === 2);
      if (isGone) void deleteItemPhotosAudit(reportId, shopId, workDate, typeOfItem(programme, row));
    },
    add: (displayRef: string) =>
      run(async () => {
        const added = await pickAddition(variant, programme, displayRef, workId);
        if (!added) return;
        await rewrite(() => insertDisplayResult({ ...added, workId, displayId: programme.id, displayRef }));
      }),
    remove: (row: AuditRow) => removeOne(() => rewrite(() => removeAdded(row))),
  };
}
