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

/** What the notes of a category, or of a brand, are kept by. */
interface NotedRows {
  /** Of any category when it is null. */
  displayRef: string | null;
  division: string | null;
}

/**
 * The displayed products of a visit by category, and what can be done with them: all of it is kept at once. Those of the
 * own brand, or with `everyBrand` of all; `ofStore` names those that the store has.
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
  /** Empties every brand's rows of a category, or of the whole visit. */
  const clear = (categoryId?: number | null) => rewrite(() => clearAllDataDisplay(visit, categoryId));
  return { rows, tabs, isFree, share, writeNote, clear, form };
}
