import type { Check } from '@/core/checks/checks';
import type { PhotoInfo } from '@/core/state/types';
import type { getDisplayResult } from '@/storage/display/entries';
import type { DisplayedProduct } from '@/storage/display/products';
import type { ReportVisit } from '@/storage/send/sendReport';

export type EnteredRow = Awaited<ReturnType<typeof getDisplayResult>>[number];

/** The data that is checked before a report on displayed products is sent. */
export interface DisplayFacts {
  /** The visit's entries. By default only those of the own brand. */
  rows: readonly EnteredRow[];
  /** The products of the same brands, entered or not; only those that the store has, where the server names them. */
  products: readonly DisplayedProduct[];
  photos: readonly Pick<PhotoInfo, 'photoType' | 'dataUpload'>[];
  visit: ReportVisit;
}

/** Runs a check on the products instead of the entries. `isMeant` limits it to some of them. */
export const ofProducts =
  (
    check: Check<Pick<DisplayFacts, 'products'> & { rows: readonly DisplayedProduct[] }>,
    isMeant = (_: DisplayedProduct) => true,
  ): Check<DisplayFacts> =>
  ({ products }) =>
    check({ products, rows: products.filter(isMeant) });
