import { useState } from 'react';
import { checkDateReport } from '@/core/format/dates';
import { useAppState } from '@/core/state/store';
import { isUnderway } from '@/storage/send/underway';
import {
  deleteAllStockResult,
  getStockoutResult,
  insertStockout,
  type StockRow,
  updateNoteStock,
} from '@/storage/stock/entries';
import { enteredValue } from '@/storage/visitRows/entered';
import { noteEntry } from '@/storage/visits/reportState';
import { useReportRows } from '../frame/useReportRows';
import { loadProducts, type Picks } from '../productPicks/picks';

type Product = Awaited<ReturnType<typeof loadProducts>>[number];

/** The picked products with what the visit has of them; only those that it has with `isDone`. */
export function DisplayItemMap(products: readonly Product[], stock: readonly StockRow[], isDone: boolean) {
  const entered = new Map(stock.map((row) => [row.productId, row]));
  return products
    .filter(({ productId }) => !isDone || entered.has(productId))
    .map((product) => {
      const { quanity = null, upload = 0 } = entered.get(product.productId) ?? {};
      return {
        ...product,
        divisionId: Number(product.type),
        quanity: enteredValue(quanity),
        haveBusiness: null,
        upload,
      };
    });
}

type Item = ReturnType<typeof DisplayItemMap>[number];

/** The counts of a visit product by product, all of it kept at once. */
export function usePickedStock(picks: Picks, isDone: boolean, isSent: boolean) {
  const visit = useAppState((state) => state.workinfo);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const report = { ...visit, reportId };
  const [note, setNote] = useState<string>();

  const { rows, rewrite, form } = useReportRows<Item>({
    report,
    load: async () => {
      const stock = await getStockoutResult(visit);
      setNote((known) => known ?? stock.find(({ displayComment }) => displayComment)?.displayComment ?? undefined);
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
      void updateNoteStock({ workId: visit.workId ?? null, displayComment });
    },
    clear: () => rewrite(() => deleteAllStockResult(visit.workId ?? 0)),
    form: { ...form, isOpen: (row: Item) => form.isOpen(row) && checkDateReport(visit.workDate, isSent ? 1 : 0) },
  };
}
