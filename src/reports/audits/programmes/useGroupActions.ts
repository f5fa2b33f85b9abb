import { confirm } from '@/core/overlay/dialogs';
import { removeOne } from '@/core/view/doubleTap';
import { useBusy } from '@/core/view/useBusy';
import {
  deleteNoChangeRes,
  insertDisplayResult,
  removeAdded,
  replaceByNoChange,
} from '@/storage/audits/programmes/answers';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { deleteItemPhotosAudit, deletePhotosAuditUploaded } from '@/storage/photos/photoWrites';
import { enteredValue } from '@/storage/visitRows/entered';
import { pickAddition } from './addItem';
import { typeOfItem } from './checks';
import { type AuditQuestion, HAS_CHANGED, isEntered } from './questions';
import type { AuditRow } from './rows';
import type { Audit } from './useAudit';
import type { GroupVariant } from './variants';

const sure = 'sẽ bị xoá, Bạn có chắc chắn không ?';
const losesAnswers = `Các câu trả lời và hình ảnh đã nhập ${sure}`;
const losesProof = `Nội dung và hình ảnh đã nhập của mục này ${sure}`;

/** What the user can do in an audit besides typing. */
export function useGroupActions(variant: GroupVariant, audit: Audit) {
  const { programme, report, rewrite, edit } = audit;
  const { reportId, shopId, workDate, workId = null } = report.visit;
  const [, run] = useBusy();

  const noteNoChange = async () => {
    if (await replaceByNoChange(workId, programme.id)) {
      await deletePhotosAuditUploaded(reportId, shopId, workDate, programme.id);
    }
  };
  /** Asks before entries or photos are dropped. */
  const mayDrop = async (text: string, isTyped: boolean, photos?: PhotoFilter) => {
    const isLost = isTyped || (photos && (await photosOf({ reportId, shopId, photoDate: workDate, ...photos })).length);
    return !isLost || confirm('Chú ý', text, 'Ok', 'Huỷ');
  };
  return {
    async answerQuestion(question: AuditQuestion, index: number, answer: boolean) {
      const endsAnswers = question.id === HAS_CHANGED && !answer;
      const photos = { typeBegins: `Audit_${programme.id}_` };
      if (endsAnswers && !(await mayDrop(losesAnswers, audit.rows.some(isEntered), photos))) return;
      audit.answer(index, answer);
      if (question.id !== HAS_CHANGED) return;
      void rewrite<unknown>(() => (answer ? deleteNoChangeRes(workId, programme.id) : noteNoChange()));
    },
    /** A new answer clears the item's serial or count, and deletes its photos if the item is not there. */
    async answerItem(row: AuditRow, kpi3: number) {
      const photoType = typeOfItem(programme, row);
      const isGone = variant.hasProof && (kpi3 === 0 || kpi3 === 2);
      if (!(await mayDrop(losesProof, enteredValue(row.kpi2) !== null, isGone ? { photoType } : undefined))) return;
      edit(row, { kpi3, kpi2: null });
      if (isGone) void deleteItemPhotosAudit(reportId, shopId, workDate, photoType);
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
