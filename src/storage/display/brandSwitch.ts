import type { WorkInfo } from '@/core/state/types';
import { _competitorName, All_Select } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import {
  dataDisplayCompetitorByTracking,
  getDataDisplayCompetitorResult,
  type TrackedBrand,
} from '../otherBrands/rows';
import { productRows } from '../queries/productQuery';
import { display, displayCompetitor, type products, type Row } from '../tables';
import { entered } from '../visitRows/entered';
import { asEntered } from '../visitRows/enteredColumns';
import { changeRows, noteRows, saveValue } from '../visitRows/saveValue';
import type { DisplayRow } from './entries';
import { setDataDisplayResult } from './products';

// The reports that show the own brand's products or the other brands, as the user chooses.

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

const isEntered = ['quanity', 'price', 'quanityDisplay', 'quantitySuggest']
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

/** The visit's products of the own brand; the rows of all other brands for any other name. */
export async function dataDisplayResult(visit: Visit, brandName: string | null, onlyEntered = false): Shown {
  if (brandName !== _competitorName) return dataDisplayCompetitorByTracking(visit, onlyEntered);
  await setDataDisplayResult(visit);
  return getDataDisplayResult(visit, brandName, onlyEntered);
}

/** Names for the own brand, as the screens have them before the user chooses. */
const ownBrand = ['', 'Trevik', _competitorName];

/** Empties the products of every brand, and answers the rows that are shown. */
export async function clearDisplayData({ workId }: Visit, brandName: string | null): Shown {
  await changeRows(display, { workId }, { quanity: null, price: null });
  return brandName !== null && ownBrand.includes(brandName)
    ? getDataDisplayResult({ workId }, _competitorName)
    : getDataDisplayCompetitorResult({ workId });
}

/** What was entered, be it in a report that is sent: each sends all of it. */
export const getDisplayDVUpload = (workId: number) =>
  query<DisplayRow>(`SELECT * FROM display AS mine WHERE workId = ? AND (${isEntered}) ORDER BY displayId`, [workId]);

/** Empties what the own brand's view shows. */
export const clearOwnDisplay = ({ workId }: Visit) =>
  changeRows(display, { workId, division: _competitorName }, { quanity: null, price: null });

type Typed = Pick<DisplayRow, 'workId' | 'productId'> & { [Name in keyof DisplayRow]?: SqlValue };

/** Keeps the quantity and the price of a product, as they are typed. */
export const insertDisplay = (row: Typed) =>
  saveValue(
    display,
    { ...row, quanity: asEntered(row.quanity), price: asEntered(row.price), displayId: null, upload: 0 },
    { key: ['workId', 'productId'], set: ['quanity', 'price'] },
  );

/** The same with what is displayed and suggested. The suggestion has two columns, each with readers of its own. */
export function insertDisplayDravo({ workId, productId, ...row }: Typed) {
  const suggested = asEntered(row.quantitySuggest ?? row.quanitySuggest);
  const values = {
    quanity: asEntered(row.quanity),
    price: asEntered(row.price),
    quanityDisplay: asEntered(row.quanityDisplay),
    quantitySuggest: suggested,
    quanitySuggest: suggested,
  };
  return changeRows(display, { workId, productId }, values as Partial<DisplayRow>);
}

// The categories, and their notes.

export const displayTabData = ({ workId }: Visit) =>
  query<{ tabId: number; tabName: string | null }>(
    `SELECT DISTINCT products.categoryId AS tabId, categoryName AS tabName FROM display JOIN products USING (productId)
     WHERE workId = ? ORDER BY tabId`,
    valuesOf([workId]),
  );

const filled = ['productCode'] as const;

export const getCategoryByProduct = () =>
  productRows({ select: { id: 'categoryId', name: 'categoryName', type: 'type' }, filled, distinct: true });

/** The sub-categories of a category, for one brand unless its name is empty, after the entry for all. */
export async function getSubCatProduct(brandName: string, category: string | null) {
  const found = await productRows({
    select: { id: 'subCatId', name: 'subCategory' },
    exactly: { category, ...(brandName !== '' && { division: brandName }) },
    filled,
    distinct: true,
  });
  return [{ id: 0, name: All_Select }, ...found];
}

const noted = { display, displayCompetitor };

/** The first row of a category has its note. */
export async function getDisplayComment(workId: number, categoryId: number, table: keyof typeof noted) {
  const [first] = await query<Pick<DisplayRow, 'displayComment'>>(
    `SELECT displayComment FROM ${noted[table].tableName} WHERE workId = ? AND categoryId = ? ORDER BY rowid LIMIT 1`,
    [workId, categoryId],
  );
  return first?.displayComment ?? null;
}

export const insertNoteDisplay = (
  { workId, categoryId, displayComment }: Pick<DisplayRow, 'workId' | 'categoryId' | 'displayComment'>,
  table: keyof typeof noted,
) => noteRows<typeof display | typeof displayCompetitor>(noted[table], { workId, categoryId }, { displayComment });
