import { isUnderway } from '@/storage/send/underway';
import {
  clearAllDataStock,
  clearStockByCategory,
  getStockProduct,
  type StockOfVisit,
  updateStockItem,
  updateStockNote,
} from '@/storage/stock/entries';
import { noteEntry } from '@/storage/visits/reportState';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';

/** The stock of a visit, from the store's last one on: of a brand, or with 0 of every one. All of it is kept at once. */
export function useStockRows(report: VisitReport, brandId: number) {
  const { visit, isSent } = report;
  const { rows, isFree, put, rewrite, form } = useReportRows({
    report,
    load: () => getStockProduct(visit, brandId),
    id: 'productId',
    save: ({ productId }, values) => updateStockItem({ productId, ...values }, visit),
  });
  return {
    rows,
    isFree,
    /** The counts of another day may still be written, though they go no more. */
    form: { ...form, isOpen: () => isFree && !isSent },
    /** Answers whether the phone keeps it. A note on a sent report does not open it again. */
    writeNote: async (displayComment: string) => {
      if (isUnderway(visit)) return false;
      put(() => true, { displayComment });
      if (!isSent) void noteEntry(visit);
      return updateStockNote(displayComment, visit);
    },
    /** Empties a category, or everything. */
    clear: (category?: Pick<StockOfVisit, 'categoryId' | 'divisionId'>) =>
      rewrite(() =>
        category
          ? clearStockByCategory(visit, { categoryId: category.categoryId, competitorId: category.divisionId })
          : clearAllDataStock(visit),
      ),
  };
}
