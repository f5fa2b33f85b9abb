import { useState } from 'react';
import { checkDateReport } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { isUnderway } from '@/storage/send/underway';
import { deleteAllStockResult, getStockoutResult, insertStockout, updateNoteStock } from '@/storage/stock/entries';
import { noteEntry } from '@/storage/visits/reportState';
import { useReportRows } from '../../kit/frame/useReportRows';
import { DisplayItemMap, loadProducts, type PickedItem, type Picks } from '../../kit/productPicks/picks';

/** The counts of a visit product by product, all of it kept at once. */
export function usePickedStock(picks: Picks, isDone: boolean, isSent: boolean) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const report = { ...visit, reportId };
  // Its place is on the visit's rows, of which there may be none yet.
  const draft = draftOfDay(visit, `NOTE${reportId}D`);
  const [note, setNote] = useState<string>();

  const { rows, rewrite, form } = useReportRows<PickedItem>({
    report,
    load: async () => {
      const stock = await getStockoutResult(visit);
      const left = recordIn<{ note: string }>(await readDraft(draft))?.note;
      const stored = stock.find(({ displayComment }) => displayComment)?.displayComment ?? undefined;
      // Rows that came since it was written lack it.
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
      if (isUnderway(report)) return;
      setNote(displayComment);
      if (!isSent) void noteEntry(report);
      void writeDraft(draft, { note: displayComment });
      void updateNoteStock({ workId: visit.workId ?? null, displayComment });
    },
    clear: () => rewrite(() => deleteAllStockResult(visit.workId ?? 0)),
    form: { ...form, isOpen: (row: PickedItem) => form.isOpen(row) && checkDateReport(visit.workDate, isSent ? 1 : 0) },
  };
}
