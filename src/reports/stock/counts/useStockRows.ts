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

/** The stock of a visit, from the store's last one on: of a brand, or with 0 of every one. All of it is kept at once. */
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
    /** Answers whether the phone keeps it. */
    writeNote: async (displayComment: string) => {
      let keeps: Promise<boolean> | undefined;
      share(
        () => true,
        { displayComment },
        () => (keeps = updateStockNote(displayComment, visit)),
      );
      return (await keeps) ?? false;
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
