import { useRecordForm } from '@/components/record/useRecordForm';
import { useLoaded } from '@/core/view/useLoaded';
import {
  deleteItemAceess,
  getLstAccessResult,
  insertItemAceess,
  type ProfileAnswer,
  updateItemAceess,
  updateNoteAceess,
} from '@/storage/audits/accessories/answers';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import type { ReportVisit } from '@/storage/send/sendReport';
import { useReportRows } from '../../kit/frame/useReportRows';
import { type Entry, emptyEntry, loadCatalogue } from './entry';
import { entryChecks } from './rules';

/** The saved answers of a visit, and the form for new ones. */
export function useAccessories(visit: ReportVisit) {
  const { workId } = visit;
  const { data: catalogue } = useLoaded(loadCatalogue);
  const { rows, edit, share, rewrite, reload, form } = useReportRows<ProfileAnswer>({
    report: { visit, isSent: false },
    load: () => getLstAccessResult(workId),
    id: 'itemId',
    save: (answer, values) => updateItemAceess({ ...answer, ...values }),
  });

  const { form: entering } = useRecordForm<Entry>({
    name: draftOfDay(visit, 'ACCESSORIES'),
    first: () => emptyEntry,
    checks: entryChecks,
    keep: ({ answers, note }) =>
      rewrite(async () => {
        for (const answer of answers) {
          if (answer.itemId !== null && !(await insertItemAceess({ ...answer, note: note || null }, workId)))
            return false;
        }
        return true;
      }),
  });

  return {
    isLoading: !rows || !catalogue || !entering,
    rows,
    reload,
    /** For the saved answers. */
    form: {
      /** Sent answers can't be changed, but new ones can be added after a send. */
      canEdit: ({ upload }: ProfileAnswer) => form.canEdit() && upload !== 1,
      onChange: edit,
      /** The note is shared by all unsent answers of the type. */
      onNote: (answer: ProfileAnswer, note: string) =>
        share(
          (one) => one.shopProfileId === answer.shopProfileId && one.upload !== 1,
          { note },
          () => updateNoteAceess(answer, note || null, visit),
        ),
      onDelete: (answer: ProfileAnswer) => void rewrite(() => deleteItemAceess(answer, workId)),
    },
    catalogue,
    entering,
  };
}
