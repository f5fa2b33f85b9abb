import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { isProduct } from '../queries/productQuery';
import { type products, type Row, stockout } from '../tables';
import { enteredValue, touched } from '../visitRows/entered';
import { changeRows, kept, noteRows, saveValue } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';

// The stock of a visit: a row for each product that was counted or has a history.

export type StockRow = Row<typeof stockout>;
type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

export type StockOfVisit = StockRow &
  Pick<Product, 'productName' | 'categoryName' | 'productCode' | 'categoryId'> & { divisionId: number };

/** The visit's rows of a brand. Products that the visit lacks, of every brand, start from the store's last stock. */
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
     WHERE workId = ? AND type = ? AND report = 1 AND productName IS NOT NULL AND ${isProduct}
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

const rowsOf = (condition: string, ...values: SqlValue[]) =>
  query<StockRow>(`SELECT * FROM stockout WHERE workId = ? AND ${condition} ORDER BY rowid`, values);

export const getStockUpload = (workId: number) => rowsOf(counted, workId);
export const getStockRes = (workId: number, productId: number) => rowsOf('productId = ?', workId, productId);

/** Keeps the count of a product, as it is typed. */
export const insertStockout = (row: Partial<StockRow>) =>
  saveValue(stockout, { ...row, upload: 0 }, { key: ['workId', 'productId'], set: ['quanity'] });

export const updateStockItem = (
  { productId, quanity, haveBusiness }: Pick<StockRow, 'productId' | 'quanity' | 'haveBusiness'>,
  { workId }: Visit,
) =>
  changeRows(
    stockout,
    { workId, productId },
    { quanity: enteredValue(quanity), haveBusiness: enteredValue(haveBusiness) },
  );

/** The note of the report lies on all rows of the visit. */
export const updateNoteStock = ({ workId, displayComment }: Pick<StockRow, 'workId' | 'displayComment'>) =>
  noteRows(stockout, { workId }, { displayComment });
export const updateStockNote = (displayComment: string, { workId }: Visit) =>
  updateNoteStock({ workId: workId ?? null, displayComment });

// Emptied rows stay, so that no history gets into them again.

const nothing = { quanity: null, haveBusiness: null };

export const clearAllDataStock = ({ workId }: Visit) => changeRows(stockout, { workId }, nothing);
export const deleteAllStockResult = (workId: number) => clearAllDataStock({ workId });

export async function clearStockByCategory(
  { workId }: Visit,
  { categoryId, competitorId }: { categoryId: number | null; competitorId: number | null },
) {
  const found = await query<Product>('SELECT productId FROM products WHERE categoryId = ? AND type = ?', [
    categoryId,
    competitorId,
  ]);
  return changeRows(stockout, { workId, productId: found.map(({ productId }) => productId) }, nothing);
}

/** Puts the store's last stock in the place of what was counted. */
export const updateStockByHistory = ({ workId, shopId }: Visit) =>
  kept(
    QueryStringSql(
      `UPDATE stockout SET quanity = stock, upload = IIF(quanity IS stock, upload, 0)
       FROM (SELECT mine.rowid AS place, stock FROM stockout AS mine
         LEFT JOIN stockHistory AS last ON last.productId = mine.productId AND last.shopId = ?2 WHERE workId = ?1)
       WHERE stockout.rowid = place`,
      valuesOf([workId, shopId]),
    ),
  );

/** For a report that was sent without `uploadStockoutData`, which marks what it carried. */
export const updateStatusStock = ({ workId }: Visit) => noteRows(stockout, { workId }, { upload: 1 });
