import { useState } from 'react';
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
import { programmesIn } from './audits';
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

/** The audit of one programme: its rows and questions, the functions that change them, and its report. */
export function useAudit(variant: AuditVariant, programme: Programme) {
  const { data: kinds } = useLoaded(() => kindsOf(programme));
  const [progress, sendFiles] = useFileProgress();
  const [isSent, setSent] = useState<boolean>();
  const report = useVisitReport<AuditFacts>({
    closedBy: [],
    isSent,
    async reopen({ visit }) {
      await reopenAudit(visit, programme.id);
      await own.reload();
    },
    async read({ visit }): Promise<AuditFacts> {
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
      const ofReport = (await programmesIn(variant.list, visit.shopId ?? 0)).map(({ id }) => id);
      const photos = await uploadAuditDisplay(variant.way, { programme, answers, note, ofReport }, visit);
      if (!photos) return;
      await own.reload();
      sendFiles(photos);
    },
  });
  const { visit } = report;
  const own = useReportRows<AuditRow>({
    report,
    async load() {
      const found = await variant.load(await variant.itemsOf(programme, visit), programme, visit);
      setSent(!!sentOf(found));
      return found;
    },
    id: 'key',
    save: variant.save,
  });
  const { rows = noRows } = own;

  const questions = variant.questionsOf(programme.fieldSetting);
  const [answers, answer] = useAnswers(questions, rows, variant.isSteered);
  const [typed, setTyped] = useState<string>();
  const isWithoutPack = answerTo(HAS_PACK, questions, answers) === false;
  const note = isWithoutPack ? (typed ?? rows.find(({ comment }) => comment)?.comment ?? '') : '';

  return {
    ...own,
    rows,
    isLoading: !own.rows || !kinds,
    isOpen: report.isOpen,
    programme,
    report,
    kinds: kinds ?? [],
    questions,
    answers,
    answer,
    /** The reason why the programme is not displayed as it should be; undefined if none is needed. */
    note: isWithoutPack ? note : undefined,
    writeNote(comment: string) {
      setTyped(comment);
      own.share(
        () => true,
        { comment },
        () => updateNoteCommon(visit, programme.id, comment),
      );
    },
    /** How much of the photo files is sent, in percent. Undefined if no file is being sent. */
    progress,
  };
}
