import { useRef } from 'react';
import { deleteAllDisplayResult, getDisplayResult, insertDisplay, updateNoteDisplay } from '@/storage/display/entries';
import { insertHistory } from '@/storage/display/prefill';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { DisplayItemMap, loadProducts, type PickedItem, type Picks } from '../../kit/productPicks/picks';

/** The displayed quantities of the picked products, with a note for each sub-category; all of it is kept at once. */
export function usePickedDisplay(report: VisitReport, picks: Picks, isDone: boolean) {
  const { visit } = report;
  const workId = visit.workId ?? null;

  const keep = (item: PickedItem, quanity: number | null) =>
    insertDisplay({
      workId,
      productId: item.productId,
      categoryId: item.categoryId,
      subCatId: item.subCatId,
      // An emptied field is not filled from the last visit again.
      quanity: quanity ?? '',
      displayRef: item.categoryName,
      subCategory: item.subCategory,
      division: item.division,
      displayComment: item.displayComment ?? '',
    });
  /** Once: what the user empties stays so until the report is opened again. */
  const filled = useRef<Promise<unknown>>(undefined);
  const { rows, share, rewrite, form } = useReportRows<PickedItem>({
    report,
    load: async () => {
      if (report.isOpen) filled.current ??= insertHistory(visit);
      await filled.current;
      return DisplayItemMap(await loadProducts(picks), await getDisplayResult(visit), isDone);
    },
    version: JSON.stringify([picks, isDone]),
    id: 'productId',
    save: (item, { quanity = null }) => keep(item, quanity),
  });

  /** Keeps the note of the sub-category that an item belongs to. */
  const validateNote = (item: PickedItem, displayComment: string) => {
    const { division, categoryName, subCategory } = item;
    share(
      (row) => row.division === division && row.categoryName === categoryName && row.subCategory === subCategory,
      { displayComment },
      async () => {
        // A note lies on the visit's rows: there must be one.
        if (item.quanity === null) await keep({ ...item, displayComment }, null);
        await updateNoteDisplay({ workId, division, displayRef: categoryName, subCategory, displayComment });
      },
    );
  };
  return { rows, validateNote, clear: () => rewrite(() => deleteAllDisplayResult(visit.workId ?? 0)), form };
}
