import type { WorkInfo } from '@/core/state/types';
import { _competitorName } from '@/editions/config';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { dataDisplayCompetitorByTracking, type TrackedBrand } from '../otherBrands/rows';
import { display, displayCompetitor, type products, type Row } from '../tables';
import { entered } from '../visitRows/entered';
import { changeRows, noteRows } from '../visitRows/saveValue';
import type { DisplayRow } from './entries';
import { setDataDisplayResult } from './products';

// For the reports in which the user switches between the own brand's products and the other brands.

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

export const isEntered = ['quanity', 'price', 'quanityDisplay', 'quantitySuggest']
  .map((name) => entered(`mine.${name}`))
  .join(' OR ');

export type OwnProduct = Omit<DisplayRow, 'price'> & Pick<Product, 'productName'> & { price: string | null };

export const getDataDisplayResult = ({ workId }: Visit, brandName: string | null, onlyEntered = false) =>
  query<OwnProduct>(
    `SELECT mine.*, CAST(mine.price AS TEXT) AS price, productName FROM display AS mine JOIN products USING (productId)
     WHERE workId = ? AND mine.division = ? ${onlyEntered ? `AND (${isEntered})` : ''}
     ORDER BY products.division, products.categoryId, products.subCatId, displayId`,
    valuesOf([workId, brandName]),
  );

type Shown = Promise<(OwnProduct | TrackedBrand)[]>;

/** The visit's products of the own brand. For any other name, the rows of all other brands. */
export async function dataDisplayResult(visit: Visit, brandName: string | null, onlyEntered = false): Shown {
  if (brandName !== _competitorName) return dataDisplayCompetitorByTracking(visit, onlyEntered);
  await setDataDisplayResult(visit);
  return getDataDisplayResult(visit, brandName, onlyEntered);
}

/** Clears the quantities and prices of the own brand. */
export const clearOwnDisplay = ({ workId }: Visit) =>
  changeRows(display, { workId, division: _competitorName }, { quanity: null, price: null });

// The categories, and their notes.

export const displayTabData = ({ workId }: Visit) =>
  query<{ tabId: number; tabName: string | null }>(
    `SELECT DISTINCT products.categoryId AS tabId, categoryName AS tabName FROM display JOIN products USING (productId)
     WHERE workId = ? ORDER BY tabId`,
    valuesOf([workId]),
  );

export const noted = { display, displayCompetitor };

export const insertNoteDisplay = (
  { workId, categoryId, displayComment }: Pick<DisplayRow, 'workId' | 'categoryId' | 'displayComment'>,
  table: keyof typeof noted,
) => noteRows<typeof display | typeof displayCompetitor>(noted[table], { workId, categoryId }, { displayComment });
