import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import { updateNoteDisplayReport } from '@/storage/display/entries';
import {
  clearAllDataDisplay,
  getDisplayProduct,
  getlistTabCompetitor,
  updateItemDisplay,
} from '@/storage/display/products';
import { everyBrand } from '@/storage/queries/brands';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';

export type DisplayTab = Awaited<ReturnType<typeof getlistTabCompetitor>>[number];

/** The rows that share a note: those of a category, or of a whole brand. */
interface NotedRows {
  /** Null selects all categories of the brand. */
  displayRef: string | null;
  division: string | null;
}

/**
 * The displayed products of a visit by category, and functions that change them and save every change at once. By
 * default only those of the own brand; `everyBrand` selects all. `ofStore` holds the products that the server names for
 * the store.
 */
export function useDisplayRows(report: VisitReport, brandId: number = _competitorId, ofStore?: unknown) {
  const { visit } = report;
  const { data: tabs } = useLoaded(() => getlistTabCompetitor(brandId === everyBrand ? undefined : brandId));
  const { rows, isFree, share, rewrite, form } = useReportRows({
    report,
    load: () => getDisplayProduct(visit, brandId, ofStore),
    id: 'productId',
    save: ({ productId }, values) => updateItemDisplay({ productId, ...values }, visit),
  });

  const writeNote = ({ displayRef, division }: NotedRows, displayComment: string) =>
    share(
      (row) => row.division === division && (displayRef === null || row.displayRef === displayRef),
      { displayComment },
      () => updateNoteDisplayReport({ workId: visit.workId ?? null, displayRef, displayComment, division }),
    );
  /** Clears the entries of a category or of the whole visit, for all brands. */
  const clear = (categoryId?: number | null) => rewrite(() => clearAllDataDisplay(visit, categoryId));
  return { rows, tabs, isFree, share, writeNote, clear, form };
}
