import {
  clearAllDataStock,
  clearStockByCategory,
  getStockProduct,
  type StockOfVisit,
  updateStockItem,
  updateStockNote,
} from '@/storage/stock/entries';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';

/**
 * The visit's stock of a brand, or of all brands with `everyBrand`, starting from the store's last one. Entries are
 * saved at once.
 */
export function useStockRows(report: VisitReport, brandId: number) {
  const { visit } = report;
  const { rows, isFree, share, rewrite, form } = useReportRows({
    report,
    load: () => getStockProduct(visit, brandId),
    id: 'productId',
    save: ({ productId }, values) => updateStockItem({ productId, ...values }, visit),
  });
  return {
    rows,
    isFree,
    form,
    /** Returns whether the note was saved. */
    writeNote: async (displayComment: string) => {
      let keeps: Promise<boolean> | undefined;
      share(
        () => true,
        { displayComment },
        () => (keeps = updateStockNote(displayComment, visit)),
      );
      return (await keeps) ?? false;
    },
    /** Clears the entries of a category, or all of them. */
    clear: (category?: Pick<StockOfVisit, 'categoryId' | 'divisionId'>) =>
      rewrite(() =>
        category
          ? clearStockByCategory(visit, { categoryId: category.categoryId, competitorId: category.divisionId })
          : clearAllDataStock(visit),
      ),
  };
}
