/*
 * Gives the form one shape of row for both kinds of brands. Loading reads the visit's rows and
 * category names and turns each row into a BrandRow. Saves, notes and clearing then go to the
 * storage function or table that `isOwn` selects.
 */
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorName } from '@/editions/config';
import { clearOwnDisplay, dataDisplayResult, displayTabData, insertNoteDisplay } from '@/storage/display/brandSwitch';
import { updateItemDisplay } from '@/storage/display/products';
import { clearAllDataCompetitor, updateDisplayCompetitor } from '@/storage/otherBrands/rows';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import type { FormRow } from '../../kit/productForm/categoryTabs';

/** A product of the own brand, or all that another brand shows of a category. */
export interface BrandRow extends FormRow {
  categoryId: number | null;
  quanity: number | null;
  price?: number | null;
  displayComment: string | null;
}

type Found = Awaited<ReturnType<typeof dataDisplayResult>>[number];

/**
 * The presence of `productName` tells the two kinds of rows apart.
 */
function shownRow(row: Found, categoryName: string | null): BrandRow {
  const { categoryId, displayComment } = row;
  const common = { categoryId, categoryName, displayComment, productCode: null, subCategory: null };
  if ('productName' in row) {
    const { productId, productName, quanity, price } = row;
    // Null is kept apart because Number(null) is 0, which would show a missing price as a price of
    // zero.
    return { ...common, productId, productName, quanity, price: price === null ? null : Number(price) };
  }
  // The id of the stored entry stands in for a product id, and `save` passes it back as
  // displayCompetitorId.
  const { displayCompetitorId, competitorName, quantity } = row;
  return { ...common, productId: displayCompetitorId, productName: competitorName, quanity: quantity };
}

/** What a visit has of the own brand or of the others, by category. Every change is saved at once. */
export function useBrandRows(report: VisitReport, isOwn: boolean) {
  const { visit } = report;
  const { rows, share, rewrite, form } = useReportRows<BrandRow>({
    report,
    load: async () => {
      const found = await dataDisplayResult(visit, isOwn ? _competitorName : null);
      // The ids are compared as numbers, since a Map would not find 3 under '3'. A category
      // without a tab gets a null name.
      const names = new Map((await displayTabData(visit)).map(({ tabId, tabName }) => [tabId, tabName]));
      return found.map((row) => shownRow(row, names.get(Number(row.categoryId)) ?? null));
    },
    id: 'productId',
    // For another brand only the quantity is passed on.
    save: ({ productId }, values) =>
      isOwn
        ? updateItemDisplay({ productId, ...values }, visit)
        : updateDisplayCompetitor({ displayCompetitorId: productId ?? 0, quantity: values.quanity }, visit),
  });
  // Without rows the loader gives no tabs, so the tabs are read after the rows.
  const { data: tabs } = useLoaded(async () => rows && displayTabData(visit), !!rows);
  return {
    rows,
    tabs: tabs?.map(({ tabId, tabName }) => ({ categoryId: tabId, categoryName: tabName })),
    // The note belongs to the category, so all its rows take it while it is stored by one call.
    writeNote: (categoryId: number, displayComment: string) =>
      share(
        (row) => row.categoryId === categoryId,
        { displayComment },
        () =>
          insertNoteDisplay(
            { workId: visit.workId ?? null, categoryId, displayComment },
            isOwn ? 'display' : 'displayCompetitor',
          ),
      ),
    clear: () => rewrite(() => (isOwn ? clearOwnDisplay : clearAllDataCompetitor)(visit)),
    form,
  };
}
