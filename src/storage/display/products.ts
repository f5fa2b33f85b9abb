import { isOn, listIn } from '@/core/format/read';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { everyBrand } from '../queries/brands';
import { type ListRow, listRows } from '../queries/masterLists';
import { productRows } from '../queries/productQuery';
import { display, type products, type Row } from '../tables';
import { entered } from '../visitRows/entered';
import { asEntered, asText, type EntriesOf, enteredColumns, withoutZero } from '../visitRows/enteredColumns';
import { changeRows } from '../visitRows/saveValue';
import { seedVisit } from '../visitRows/seedVisit';
import { visitDate } from '../visitRows/visitDate';
import type { DisplayRow } from './entries';

// The lists of a visit's displayed products, by brand and category. They start with the store's last display.

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

/** Adds the rows that a visit lacks, one for each product of every brand, with the store's last values. */
export const setDataDisplayResult = ({ workId, shopId }: Visit) =>
  seedVisit(display, {
    visit: { workId },
    item: ['productId'],
    columns: {
      productId: 'products.productId',
      division: 'division',
      categoryId: 'categoryId',
      subCatId: 'subCatId',
      subCategory: 'subCategory',
      displayRef: 'categoryName',
      quanity: 'last.quanityStock',
      // 0 is no price: a send would refuse it.
      price: 'NULLIF(last.rrp, 0)',
      quanityDisplay: 'last.display',
      quantitySuggest: 'last.quanitySuggest',
    },
    from: `products LEFT JOIN displayHistory AS last ON last.productId = products.productId AND last.shopId = ?1
      WHERE productCode NOT IN ('', 'OOS', 'NOSELL')`,
    values: valuesOf([shopId]),
  });

export interface DisplayedProduct
  extends DisplayRow,
    Pick<Product, 'productName' | 'productCode' | 'unit' | 'isCheck' | 'categoryName'> {
  divisionId: Product['type'];
  /** The colours of the row's tags. */
  popColor: string | null;
  displayColor: string | null;
}

/** The ids of the products that the server names for a store, as JSON. Null if it names none. */
function namedProducts(details: unknown) {
  const named = listIn<{ productId?: number; ProductId?: number }>(details);
  const ids = named?.flatMap((one) => one.productId ?? one.ProductId ?? []);
  return ids?.length ? JSON.stringify(ids) : null;
}

/** The visit's products of a brand, by default the own one. If the server names products for the store, only those. */
export async function getDisplayProduct(visit: Visit, brandId: number = _competitorId, ofStore?: unknown) {
  await setDataDisplayResult(visit);
  return query<DisplayedProduct>(
    `WITH tag AS MATERIALIZED (SELECT Id, isColor FROM masterList WHERE ListCode = 'TAG')
     SELECT mine.*, type AS divisionId, productName, productCode, unit, isCheck, categoryName,
       (SELECT isColor FROM tag WHERE Id = tagPOPId) AS popColor,
       (SELECT isColor FROM tag WHERE Id = tagDisplayId) AS displayColor
     FROM display AS mine JOIN products USING (productId)
     WHERE workId = ?1 AND ?2 IN (type, ${everyBrand})
       AND (?3 IS NULL OR productId IN (SELECT value FROM json_each(?3)))
     ORDER BY mine.categoryId, mine.subCatId, displayId`,
    valuesOf([visit.workId, brandId, namedProducts(ofStore)]),
  );
}

export const getAllDisplayProduct = (visit: Visit, ofStore?: unknown) => getDisplayProduct(visit, everyBrand, ofStore);

/** The notes and photos of a category are found by its `displayRef`. */
const tabsOf = (where: { type?: number | null; report?: 1 }) =>
  productRows({
    select: {
      divisionId: 'type',
      division: 'division',
      categoryId: 'categoryId',
      categoryName: 'categoryName',
      displayRef: 'categoryName',
    },
    where,
    filled: ['productCode'],
    distinct: true,
    orderBy: ['type', 'categoryId'],
  });

/** The categories of a brand, or of every one. */
export const getlistTabCompetitor = (brandId?: number, byType?: number | string) =>
  tabsOf({ type: isOn(byType) ? null : brandId });

/** The categories of every brand in which products have to be reported. */
export const getReportedTabs = () => tabsOf({ report: 1 });

const columns = {
  quanity: asEntered,
  quantityStock: asEntered,
  quantitySuggest: asEntered,
  tagPOPId: asEntered,
  price: withoutZero,
  fsmValue: withoutZero,
  displayArea: asEntered,
  displayComment: asText,
  posmComment: asText,
  productComment: asText,
};
const entries = enteredColumns(display, columns);
/** Also takes `quanityDisplay`, for which one report has a field. `clearAllDataDisplay` leaves that column as it is. */
const typed = enteredColumns(display, { ...columns, quanityDisplay: asEntered });

/** Saves the entries that the row contains. */
export const updateItemDisplay = (
  { productId, ...row }: Pick<DisplayRow, 'productId'> & EntriesOf<typeof typed>,
  { workId }: Visit,
) => typed.change({ workId, productId }, row);

/** Clears the entries of the visit, or of one category. */
export const clearAllDataDisplay = ({ workId }: Visit, categoryId?: number | null) =>
  entries.clear(categoryId ? { workId, categoryId } : { workId });

type OfCategory = Pick<DisplayRow, 'categoryId' | 'division'>;
/** The values that `clearCategoryDisplay` writes. The stocks of a category stay. */
export const clearedOfCategory = { quanity: null, price: null, displayComment: null, productComment: null };
export const clearCategoryDisplay = ({ categoryId, division }: OfCategory, { workId }: Visit) =>
  changeRows(display, { workId, categoryId, division }, clearedOfCategory);

/** Saves a tag of the visit, which all its rows hold. */
export const uploadDisplayPOP = (tagId: number | null, column: 'tagPOPId' | 'tagDisplayId', { workId }: Visit) =>
  changeRows(display, { workId }, { [column]: tagId });

export async function getListTagPOP(): Promise<Record<'POP' | 'Display', ListRow[]>> {
  const tags = await listRows("ListCode = 'TAG' ORDER BY Id", []);
  const ofGroup = (group: number) => tags.filter(({ groupId }) => groupId === group);
  return { POP: ofGroup(1), Display: ofGroup(2) };
}

export const isEntered = ['quanity', 'price', 'fsmValue', 'quantitySuggest', 'quantityStock']
  .map((name) => entered(`mine.${name}`))
  .join(' OR ');

/** A category without a value, with its photos. */
interface EmptyCategory extends Pick<Product, 'categoryName' | 'division'> {
  countPhoto: number;
}

/**
 * The categories without a value, in all brands or in the given one, with the number of their photos. Each is listed
 * once, because photos name only their category, at the end of their type. `division` is the own brand where it has
 * products.
 */
export const isPhotoNoData = ({ workId, shopId, ...visit }: Visit, reportId: SqlValue, brandId = everyBrand) =>
  query<EmptyCategory>(
    `WITH empty AS (
       SELECT categoryName, mine.division, MIN(type IS NOT ?5) FROM display AS mine JOIN products USING (productId)
       WHERE workId = ?1 AND ?6 IN (type, ${everyBrand}) GROUP BY categoryName HAVING NOT MAX(${isEntered})
     )
     SELECT categoryName, division, (
       SELECT COUNT(*) FROM photos WHERE shopId = ?2 AND photoDate = ?3 AND reportId = ?4
         AND SUBSTR('_' || photoType, -LENGTH(categoryName) - 1) = '_' || categoryName
     ) AS countPhoto FROM empty`,
    valuesOf([workId, shopId, visitDate(visit), reportId, _competitorId, brandId]),
  );
