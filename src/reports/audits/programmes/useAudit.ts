import { useState } from 'react';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import type { PhotoGroup } from '@/photos/report/groups';
import {
  checkItemsAuditDisplay,
  checkResAuditDisplay,
  reopenAudit,
  updateNoteCommon,
} from '@/storage/audits/programmes/answers';
import type { Programme } from '@/storage/audits/programmes/programmes';
import { uploadAuditDisplay } from '@/storage/audits/programmes/uploadAuditDisplay';
import { photosOf } from '@/storage/photos/photoReads';
import { getRequestPhotos } from '@/storage/queries/masterLists';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import type { AuditFacts } from './checks';
import { answerTo, HAS_PACK } from './questions';
import { type AuditRow, sentOf } from './rows';
import { useAnswers } from './useAnswers';
import { useFileProgress } from './useFileProgress';
import type { AuditVariant } from './variants';

const noRows: AuditRow[] = [];

/** The kinds of photos that a programme requires, as groups of its report. */
const kindsOf = async ({ id }: Programme): Promise<PhotoGroup[]> =>
  (await getRequestPhotos(id)).map(({ code, name, numberValue }) => ({
    code: `${id}_${code}`,
    nameVN: name ?? '',
    numberIMG: Number(numberValue) || 0,
  }));

export type Audit = ReturnType<typeof useAudit>;

/** The audit of one programme: what it shows, what may be done with it, and its way out. */
export function useAudit(variant: AuditVariant, programme: Programme) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const [sends, setSends] = useState(0);
  const { data: kinds } = useLoaded(() => kindsOf(programme));
  const own = useReportRows<AuditRow>({
    report: { ...visit, reportId },
    load: async () => variant.load(await variant.itemsOf(programme, visit), programme, visit),
    version: sends,
    id: 'key',
    save: variant.save,
  });
  const { rows = noRows } = own;

  const questions = variant.questionsOf(programme.fieldSetting);
  const [answers, answer] = useAnswers(questions, rows, variant.isSteered);
  const [typed, setTyped] = useState<string>();
  const isWithoutPack = answerTo(HAS_PACK, questions, answers) === false;
  const note = isWithoutPack ? (typed ?? rows.find(({ comment }) => comment)?.comment ?? '') : '';

  const [progress, sendFiles] = useFileProgress();
  const report = useVisitReport<AuditFacts>({
    closedBy: [],
    isSent: own.rows && !!sentOf(rows),
    reopen: () => reopenAudit(visit, programme.id).then(own.reload),
    async read({ visit }) {
      const { workId = null, shopId, workDate } = visit;
      const photos: PhotoInfo[] = await photosOf({ reportId: visit.reportId, shopId, photoDate: workDate });
      return {
        programme,
        questions,
        answers,
        note,
        rows: await variant.way.rows(workId, programme.id),
        items: await variant.itemsOf(programme, visit),
        incomplete: await checkItemsAuditDisplay(programme.id, workId),
        incompleteAdded: await checkResAuditDisplay(programme.id, workId),
        photos,
        kinds: kinds ?? [],
        isSteered: variant.isSteered,
      };
    },
    checks: variant.checks,
    async send(_, { visit }) {
      const photos = await uploadAuditDisplay(variant.way, { programme, answers, note }, visit);
      if (!photos) return;
      setSends(sends + 1);
      sendFiles(photos);
    },
  });
  return {
    ...own,
    rows,
    isLoading: !own.rows || !kinds,
    /** Entries are taken; after a send not before the rows are read again. */
    isOpen: report.isOpen && own.isFree,
    programme,
    report,
    kinds: kinds ?? [],
    questions,
    answers,
    answer,
    /** Asked for where the programme is not displayed as it should be. */
    note: isWithoutPack ? note : undefined,
    writeNote(comment: string) {
      setTyped(comment);
      own.share(
        () => true,
        { comment },
        () => updateNoteCommon(visit, programme.id, comment),
      );
    },
    /** Of the photo files that are on their way. */
    progress,
  };
}
