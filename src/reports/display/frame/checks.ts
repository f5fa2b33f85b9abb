import type { Check } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import type { getDisplayResult } from '@/storage/display/entries';
import type { DisplayedProduct } from '@/storage/display/products';
import type { ReportVisit } from '@/storage/send/sendReport';

export type EnteredRow = Awaited<ReturnType<typeof getDisplayResult>>[number];

/** What is looked at before a report on displayed products is sent. */
export interface DisplayFacts {
  /** What was entered in the visit, of the own brand unless the report asks for all. */
  rows: readonly EnteredRow[];
  /** The products of the same brands, entered or not; only those that the store has, where the server names them. */
  products: readonly DisplayedProduct[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
  visit: ReportVisit;
}

/** Tests products, all or some, in the place of what was entered. */
export const ofProducts =
  (
    check: Check<Pick<DisplayFacts, 'products'> & { rows: readonly DisplayedProduct[] }>,
    isMeant = (_: DisplayedProduct) => true,
  ): Check<DisplayFacts> =>
  ({ products }) =>
    check({ products, rows: products.filter(isMeant) });
