import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { everyBrand } from '../queries/brands';
import { isProduct } from '../queries/productQuery';
import { type products, type Row, stockout } from '../tables';
import { touched } from '../visitRows/entered';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { kept, noteRows, saveValue } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

// The stock of a visit: a row for each product that was counted or has a history.

export type StockRow = Row<typeof stockout>;
type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

export type StockOfVisit = StockRow &
  Pick<Product, 'productName' | 'categoryName' | 'productCode' | 'categoryId'> & { divisionId: number };

/**
 * The visit's stock of a brand, or of all brands with `everyBrand`. Products that the visit lacks, of any brand, are
 * first added with the store's last stock.
 */
export async function getStockProduct(
  { workId, shopId }: Visit,
  brandId: number = _competitorId,
): Promise<StockOfVisit[]> {
  await seedVisit(stockout, {
    visit: { workId },
    item: ['productId'],
    columns: {
      productId: 'products.productId',
      quanity: 'stock',
      haveBusiness: 'haveBusiness',
      division: 'division',
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      upload: '0',
    },
    from: `products LEFT JOIN stockHistory AS last ON last.productId = products.productId AND last.shopId = ?1
      WHERE report = 1`,
    values: valuesOf([shopId]),
  });
  return query<StockOfVisit>(
    `SELECT stock.*, type AS divisionId, productName, categoryName, productCode, categoryId
     FROM stockout AS stock JOIN products USING (productId)
     WHERE workId = ?1 AND ?2 IN (type, ${everyBrand}) AND report = 1 AND productName IS NOT NULL AND ${isProduct}
     ORDER BY type, categoryId, stock.subCatId, stock.productId`,
    valuesOf([workId, brandId]),
  );
}

const counted = `(${touched('quanity')} OR ${touched('haveBusiness')})`;

/** What was entered in the visit, with the names of the products. */
export const getStockoutResult = ({ workId }: Visit) =>
  query<StockRow & Pick<Product, 'productName'>>(
    `SELECT stock.*, productName, IFNULL(products.division, stock.division) AS division
     FROM stockout AS stock LEFT JOIN products USING (productId) WHERE workId = ? AND ${counted} ORDER BY stock.rowid`,
    valuesOf([workId]),
  );

export const rowsOf = (condition: string, ...values: SqlValue[]) =>
  query<StockRow>(`SELECT * FROM stockout WHERE workId = ? AND ${condition} ORDER BY rowid`, values);

export const getStockUpload = (workId: number) => rowsOf(counted, workId);

/** Saves the count of a product. An emptied field is saved as "", which counts as an entry, too. */
export const insertStockout = (row: Partial<Omit<StockRow, 'quanity'> & { quanity: number | '' | null }>) =>
  saveValue(stockout, { ...row, upload: 0 }, { key: ['workId', 'productId'], set: ['quanity'] });

const answers = enteredColumns(stockout, { quanity: asEntered, haveBusiness: asEntered });

/** Saves the count and `haveBusiness`. One that is missing in the row stays as it is. */
export const updateStockItem = (
  { productId, ...row }: Pick<StockRow, 'productId'> & EntriesOf<typeof answers>,
  { workId }: Visit,
) => answers.change({ workId, productId }, row);

/** Saves the note of the report in all rows of the visit. */
export const updateNoteStock = ({ workId, displayComment }: Pick<StockRow, 'workId' | 'displayComment'>) =>
  noteRows(stockout, { workId }, { displayComment });
export const updateStockNote = (displayComment: string, { workId }: Visit) =>
  updateNoteStock({ workId: workId ?? null, displayComment });

// The next two functions clear rows, because deleted ones would come back with the store's last stock.

export const clearAllDataStock = ({ workId }: Visit) => answers.clear({ workId });

export async function clearStockByCategory(
  { workId }: Visit,
  { categoryId, competitorId }: { categoryId: number | null; competitorId: number | null },
) {
  const found = await query<Product>('SELECT productId FROM products WHERE categoryId = ? AND type = ?', [
    categoryId,
    competitorId,
  ]);
  return answers.clear({ workId, productId: found.map(({ productId }) => productId) });
}

/** Deletes the rows: when the report is opened again, it starts from the store's last stock. */
export const deleteAllStockResult = (workId: number) =>
  kept(QueryStringSql('DELETE FROM stockout WHERE workId = ?', [workId]));

/**
 * Adds a row for each product of the store's last stock that the visit lacks. Rows that the visit has stay as they are.
 */
export const insertHistory = ({ workId, shopId }: Visit) =>
  seedVisit(stockout, {
    visit: { workId },
    item: ['productId'],
    columns: {
      productId: 'productId',
      quanity: 'stock',
      division: 'division',
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      displayRef: 'categoryName',
      displayComment: "''",
      upload: '0',
    },
    from: `stockHistory JOIN products USING (productId) WHERE shopId = ?1 AND productName IS NOT NULL AND ${isProduct}`,
    values: valuesOf([shopId]),
  });
