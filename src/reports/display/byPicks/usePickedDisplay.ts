import { useRef } from 'react';
import { deleteAllDisplayResult, getDisplayResult, insertDisplay, updateNoteDisplay } from '@/storage/display/entries';
import { insertHistory } from '@/storage/display/prefill';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { DisplayItemMap, loadProducts, type PickedItem, type Picks } from '../../kit/productPicks/picks';

/** The products that share a note with one: those of its sub-category. */
const besides = ({ division, categoryName, subCategory }: PickedItem) => {
  return (row: PickedItem) =>
    row.division === division && row.categoryName === categoryName && row.subCategory === subCategory;
};

/** The displayed quantities of the picked products, with a note for each sub-category. Every entry is saved at once. */
export function usePickedDisplay(report: VisitReport, picks: Picks, isDone: boolean) {
  const { visit } = report;
  const workId = visit.workId ?? null;

  const keep = (item: PickedItem, quanity: number | null) =>
    insertDisplay({
      workId,
      productId: item.productId,
      categoryId: item.categoryId,
      subCatId: item.subCatId,
      // An emptied field is an entry, too: the product is sent as not displayed.
      quanity: quanity ?? '',
      displayRef: item.categoryName,
      subCategory: item.subCategory,
      division: item.division,
      displayComment: noteOf(item),
    });
  /** The last display is filled in only once, so that cleared entries stay empty until the report is opened again. */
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

  const noteOf = (item: PickedItem): string =>
    rows?.filter(besides(item)).find(({ displayComment }) => displayComment)?.displayComment ?? '';
  const validateNote = (item: PickedItem, displayComment: string) =>
    share(besides(item), { displayComment }, async () => {
      const productId = (rows ?? []).filter(besides(item)).map((row) => row.productId);
      const entered = await getDisplayResult(visit);
      // A note is sent with an entered product. If there is none, `item` is saved as not displayed.
      if (displayComment && !entered.some((row) => productId.includes(row.productId))) await keep(item, null);
      await updateNoteDisplay({ workId, productId, displayComment });
    });
  return { rows, noteOf, validateNote, clear: () => rewrite(() => deleteAllDisplayResult(visit.workId ?? 0)), form };
}
