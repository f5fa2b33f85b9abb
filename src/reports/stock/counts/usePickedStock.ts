import { useState } from 'react';
import { checkDateReport } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { isUnderway } from '@/storage/send/underway';
import {
  deleteAllStockResult,
  getStockoutResult,
  insertHistory,
  insertStockout,
  updateNoteStock,
} from '@/storage/stock/entries';
import { noteEntry } from '@/storage/visits/reportState';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { DisplayItemMap, loadProducts, type PickedItem, type Picks } from '../../kit/productPicks/picks';

/** The counts of a visit for the picked products, starting from the store's last stock. Entries are saved at once. */
export function usePickedStock(report: VisitReport, picks: Picks, isDone: boolean) {
  const { visit, isSent } = report;
  // The note belongs in the visit's rows. There may be none yet, so it is also saved as a draft.
  const draft = draftOfDay(visit, `NOTE${visit.reportId}D`);
  const [note, setNote] = useState<string>();

  const { rows, rewrite, form } = useReportRows<PickedItem>({
    report,
    load: async () => {
      // Only when the report is opened, so that cleared counts stay empty.
      if (!rows && !isSent) await insertHistory(visit);
      const stock = await getStockoutResult(visit);
      const left = recordIn<{ note: string }>(await readDraft(draft))?.note;
      const stored = stock.find(({ displayComment }) => displayComment)?.displayComment ?? undefined;
      // Rows that were added after the note was written lack it.
      if (note === undefined && left && !stored)
        await updateNoteStock({ workId: visit.workId ?? null, displayComment: left });
      setNote((known) => known ?? left ?? stored);
      return DisplayItemMap(await loadProducts(picks), stock, isDone);
    },
    version: JSON.stringify([picks, isDone]),
    id: 'productId',
    save: ({ productId, subCatId, subCategory, categoryName, division }, { quanity }) =>
      insertStockout({
        workId: visit.workId,
        productId,
        subCatId,
        quanity: quanity ?? '',
        displayRef: categoryName,
        subCategory,
        division,
        displayComment: note ?? '',
      }),
  });
  return {
    rows,
    note,
    /** A note on a sent report does not open it again. */
    writeNote: (displayComment: string) => {
      if (isUnderway(visit)) return;
      setNote(displayComment);
      if (!isSent) void noteEntry(visit);
      void writeDraft(draft, { note: displayComment });
      void updateNoteStock({ workId: visit.workId ?? null, displayComment });
    },
    clear: () => rewrite(() => deleteAllStockResult(visit.workId ?? 0)),
    /** On another day the report can be sent, but its counts can't be changed. */
    form: { ...form, canEdit: () => report.isOpen && checkDateReport(visit.workDate, 0) },
  };
}
