// How earlier screens read and saved the displays of a visit.
import { phrase } from '@/core/format/text';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { _competitorName, All_Select } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { QueryStringSql, query } from '../database';
import { valuesOf } from '../database/rows';
import { getDataDisplayCompetitorResult, type TrackedBrand } from '../otherBrands/rows';
import { photosOf } from '../photos/photoReads';
import { getMasterlist } from '../queries/masterLists';
import { isProduct, productRows } from '../queries/productQuery';
import { display, type products, type Row } from '../tables';
import { asEntered } from '../visitRows/enteredColumns';
import { rowsWhere } from '../visitRows/rowsWhere';
import { changeRows, kept, noteRows, saveValue } from '../visitRows/saveValue';
import { getDataDisplayResult, isEntered, noted, type OwnProduct } from './brandSwitch';
import { missingOwnPhotos } from './completion';
import { type DisplayRow, ofBrand, rowsOf, saving } from './entries';
import { getDataHistoryDisplayByShop } from './history';
import { isEntered as hasValue } from './products';
import { answered } from './survey';

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

export const getDisplayRes = (workId: number, productId: number) =>
  rowsOf('workId = ? AND productId = ?', workId, productId);

export type ProductOfReport = Pick<Product, 'productId' | 'productCode' | 'productName' | 'type' | 'division'> &
  Pick<Product, 'categoryId' | 'category' | 'categoryName' | 'subCatId' | 'subCategory'> &
  Pick<DisplayRow, 'workId' | 'displayComment' | 'upload' | 'quanity' | 'price'>;

/** All products by their market, with what the visit has of them. */
export const getAllProductDisplayReport = ({ workId }: Visit) =>
  query<ProductOfReport>(
    `SELECT marketName AS division, type, productName, product.subCategory, productCode, product.categoryId, category,
       product.subCatId, product.productId, categoryName, workId, displayComment, upload, quanity, mine.price
     FROM products AS product LEFT JOIN display AS mine ON mine.productId = product.productId AND workId = ?
     WHERE productName IS NOT NULL AND ${isProduct} ORDER BY type, product.categoryId, product.subCatId`,
    valuesOf([workId]),
  );

export const insertPrice = saving('price');
export const insertPriceOfDisplay = insertPrice;

/** The first row has the note. */
export function getNoteDisplayReport(workId: number, displayRef: string | null, division: string | null) {
  const [condition, found] = rowsWhere(display, ofBrand({ workId, division, displayRef }));
  return rowsOf(condition, ...found);
}

/** Marks the displays as sent. Not needed after `uploadDisplayData`, which does so itself. */
export const updateStatusDisplay = ({ workId }: Visit) => noteRows(display, { workId }, { upload: 1 });

type Shown = Promise<(OwnProduct | TrackedBrand)[]>;

/** Names for the own brand, as the screens have them before the user chooses. */
const ownBrand = ['', 'Trevik', _competitorName];

/** Clears the quantities and prices of all brands. Returns the rows that are shown. */
export async function clearDisplayData({ workId }: Visit, brandName: string | null): Shown {
  await changeRows(display, { workId }, { quanity: null, price: null });
  return brandName !== null && ownBrand.includes(brandName)
    ? getDataDisplayResult({ workId }, _competitorName)
    : getDataDisplayCompetitorResult({ workId });
}

/** All rows with an entry, also those that are already sent, because each report sends all of them. */
export const getDisplayDVUpload = (workId: number) =>
  query<DisplayRow>(`SELECT * FROM display AS mine WHERE workId = ? AND (${isEntered}) ORDER BY displayId`, [workId]);

type Typed = Pick<DisplayRow, 'workId' | 'productId'> & { [Name in keyof DisplayRow]?: SqlValue };

/** Saves the quantity and the price of a product, as they are typed. */
export const insertDisplay = (row: Typed) =>
  saveValue(
    display,
    { ...row, quanity: asEntered(row.quanity), price: asEntered(row.price), displayId: null, upload: 0 },
    { key: ['workId', 'productId'], set: ['quanity', 'price'] },
  );

/**
 * Like `insertDisplay`, with the displayed and the suggested quantity, but only for an existing row. The suggestion is
 * saved in two columns, because both have readers.
 */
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

const filled = ['productCode'] as const;

export const getCategoryByProduct = () =>
  productRows({ select: { id: 'categoryId', name: 'categoryName', type: 'type' }, filled, distinct: true });

/** The sub-categories of a category, after the entry for all. An empty brand name stands for all brands. */
export async function getSubCatProduct(brandName: string, category: string | null) {
  const found = await productRows({
    select: { id: 'subCatId', name: 'subCategory' },
    exactly: { category, ...(brandName !== '' && { division: brandName }) },
    filled,
    distinct: true,
  });
  return [{ id: 0, name: All_Select }, ...found];
}

/** The first row of a category has its note. */
export async function getDisplayComment(workId: number, categoryId: number, table: keyof typeof noted) {
  const [first] = await query<Pick<DisplayRow, 'displayComment'>>(
    `SELECT displayComment FROM ${noted[table].tableName} WHERE workId = ? AND categoryId = ? ORDER BY rowid LIMIT 1`,
    [workId, categoryId],
  );
  return first?.displayComment ?? null;
}

export const checkImageDisplay = async ({ shopId, workDate }: Visit) =>
  missingOwnPhotos(await photosOf({ shopId, photoDate: workDate }));

/** The names of the configured groups that lack photos, each with a comma behind it. */
export async function checkImageDravo(shopId: number, photoDate: number): Promise<string> {
  const photos = await photosOf({ shopId, photoDate });
  const groups = await getMasterlist('CAMERA_DISPLAY');
  return groups
    .filter(({ code, numberValue }) => {
      const taken = photos.filter(({ photoType }) => photoType?.startsWith('333') && photoType.slice(4) === code);
      return taken.length < Number(numberValue);
    })
    .map(({ name }) => phrase`${name},`)
    .join('');
}

/** 1 if the sales of the visit are sent. Only one of them is looked at. */
export async function doneSelloutReport({ workId }: Visit): Promise<number> {
  const [first] = await query<{ upload: number }>(
    'SELECT IFNULL(upload, 0) AS upload FROM sellOut WHERE workId = ? LIMIT 1',
    valuesOf([workId]),
  );
  return first?.upload ?? 0;
}

/** Knows only kind 1, the sales. Undefined for any other. */
export const checkDoneReport = async (visit: Visit, kind: number) =>
  kind === 1 ? doneSelloutReport(visit) : undefined;

export const deleteHistoryDisplayByShop = (shopId: number) =>
  kept(QueryStringSql('DELETE FROM historyDisplay WHERE shopId = ?', [shopId]));

export const getDisplayHistory = ({ shopId }: Partial<WorkInfo>) => getDataHistoryDisplayByShop(shopId);

/** Replaces the displays of the visit by the last ones of the store. Without a history, nothing changes. */
export const updateDisplayByHistory = ({ workId, shopId }: Partial<WorkInfo>) =>
  kept(
    QueryStringSql(
      `UPDATE display SET quanity = hDisplay, price = hPrice,
         upload = IIF(upload = 1 AND NOT (quanity IS hDisplay AND price IS hPrice), 0, upload)
       FROM (SELECT displayId AS place, hDisplay, hPrice FROM display AS mine
         LEFT JOIN historyDisplay AS last ON last.productId = mine.productId AND last.shopId = ?2 WHERE workId = ?1)
       WHERE displayId = place AND EXISTS (SELECT 1 FROM historyDisplay WHERE shopId = ?2)`,
      valuesOf([workId, shopId]),
    ),
  );

type Category = Pick<Product, 'categoryId' | 'category' | 'categoryName'>;

const categories = (condition: string) => {
  return ({ workId }: Visit) =>
    query<Category>(
      `SELECT DISTINCT products.categoryId, category, categoryName FROM display AS mine JOIN products USING (productId)
       WHERE workId = ? AND (${condition}) ORDER BY products.categoryId`,
      valuesOf([workId]),
    );
};

/** The categories with a value. */
export const getCateSubmit = categories(hasValue);
/** The categories that need photos. */
export const checkPhotoByProduct = categories('CAST(quanity AS REAL) > 0 OR CAST(mine.price AS REAL) > 0');

export const getPhotoDisplaySituation = ({ workId }: Visit) =>
  query<PhotoInfo>(
    `SELECT photos.* FROM surveyDisplayItem JOIN photos ON guid = guiId
       AND photoType IN ('DISPLAY_REPORT_' || guiId, 'DISPLAY_PRODUCT_' || guiId)
     WHERE workId = ? ORDER BY photos.id`,
    valuesOf([workId]),
  );

/** The questions that need an answer. */
export const getTargetDisplaySurvey = answered('AND item.target = 1');
