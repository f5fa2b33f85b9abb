import { isOn, listIn } from '@/core/format/read';
import { type Endpoint, request } from '@/core/request/request';
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query, replaceTable } from '../database';
import { valuesOf } from '../database/rows';
import { isProduct, productRows } from '../queries/productQuery';
import { historyMarketPrice, marketPriceResult, type products, type Row } from '../tables';
import { asEntered, type EntriesOf, enteredColumns } from '../visitRows/enteredColumns';
import { seedVisit } from '../visitRows/seedVisit';

// The prices of a visit, starting from the last ones that the server has of the store. Two reports share these rows.

type Visit = Partial<WorkInfo>;
type PriceRow = Row<typeof marketPriceResult>;
type Product = Row<typeof products>;

/** The listed price, the real selling price, and the bonus of the seller. */
export const amounts = ['priceValue', 'netValue', 'fsmValue'] as const;
export type Amount = (typeof amounts)[number];

const history: Endpoint<object> = { address: 'history/marketprice', patience: 15_000, failure: [] };

/** Loads the last prices that the server has of a store into the database. */
export async function getHistoryMarketPrice(shopId: number | null | undefined): Promise<void> {
  await insertHistoryMarketPrice(listIn(await request(history, { headers: { shopId } })) ?? []);
}

/** Replaces the whole table, so that it holds the prices of one store at a time. */
export const insertHistoryMarketPrice = (rows: object[]) => replaceTable(historyMarketPrice, rows);

// Brands and their categories.

export const dataTabMarketPrice = () =>
  productRows({
    select: { competitorId: 'type', divisionId: 'type', categoryId: 'categoryId', categoryName: 'categoryName' },
    where: { report: 1 },
    distinct: true,
    orderBy: ['type', 'categoryId'],
  });

export interface PricedBrand {
  competitorId: number;
  competitorName: string | null;
  isSelect: 0;
}

export const dataCompetitorMarketPrice = () =>
  query<PricedBrand>(
    `SELECT DISTINCT type AS competitorId, division AS competitorName, 0 AS isSelect FROM products
     WHERE type > 0 ORDER BY type`,
  );

/** The brands without the own one. */
export const GetOnlyCompetitor = async () =>
  (await dataCompetitorMarketPrice()).filter(({ competitorId }) => competitorId !== _competitorId);

/** Adds a row for each product that the visit lacks. `start` is the amount where the store has no history. */
const seed = ({ workId, shopId, workDate }: Visit, start: 0 | null, chosen: string, ...values: SqlValue[]) =>
  seedVisit(marketPriceResult, {
    visit: { workId },
    item: ['productId'],
    columns: {
      productId: 'products.productId',
      ...Object.fromEntries(amounts.map((name) => [name, `IFNULL(last.${name}, ${start})`])),
      isUploaded: '0',
    },
    from: `products LEFT JOIN historyMarketPrice AS last
        ON last.productId = products.productId AND last.shopId = ?1 AND last.workDate = ?2
      WHERE ${chosen}`,
    values: [...valuesOf([shopId, workDate]), ...values],
  });

export interface MarketPriceItem
  extends Pick<
      Product,
      'productId' | 'productName' | 'productCode' | 'categoryId' | 'categoryName' | 'subCatId' | 'subCategory'
    >,
    Pick<PriceRow, 'workId' | Amount> {
  /** The index in the list. */
  indexMain: number;
  /** The id of the brand, under two names for different forms. */
  competitorId: number | null;
  divisionId: number | null;
  /** The id of the visit's row. 0: there is none, so entries can't be saved. */
  id: number;
  isUploaded: number;
}

/** The products with the prices of a visit. */
async function items(
  { workId }: Visit,
  join: 'JOIN' | 'LEFT JOIN',
  condition = 'true',
  ...values: SqlValue[]
): Promise<MarketPriceItem[]> {
  const found = await query<Omit<MarketPriceItem, 'indexMain'>>(
    `SELECT products.productId, productName, productCode, categoryId, categoryName, subCatId, subCategory,
       type AS competitorId, type AS divisionId, workId, IFNULL(mine.id, 0) AS id, ${amounts},
       IFNULL(isUploaded, 0) AS isUploaded
     FROM products ${join} marketPriceResult AS mine ON mine.productId = products.productId AND workId = ?1
     WHERE ${condition} ORDER BY type, categoryId, subCatId, products.productId`,
    [...valuesOf([workId]), ...values],
  );
  return found.map((item, indexMain) => ({ indexMain, ...item }));
}

/** Excludes products without a name and pseudo-products, for which the other report adds rows, too. */
const isPriced = `productName IS NOT NULL AND ${isProduct}`;

/** The products of a brand, by default of all. Missing rows are added first, with 0 where the store has no history. */
export async function getListMarketPrice(visit: Visit, brandId?: number): Promise<MarketPriceItem[]> {
  await seed(visit, 0, isPriced);
  return brandId === undefined ? getListAllMarketPrice(visit) : items(visit, 'LEFT JOIN', 'type = ?2', brandId);
}

/**
 * The products of the other brands, or with `isAll` of all brands. Missing rows are added first, without an amount
 * where the store has no history.
 */
export async function getListPriceCompetitor(visit: Visit, isAll = false): Promise<MarketPriceItem[]> {
  if (isAll) {
    await seed(visit, null, 'true');
    return items(visit, 'JOIN');
  }
  await seed(visit, null, 'type <> ?3', _competitorId);
  return items(visit, 'JOIN', 'type <> ?2', _competitorId);
}

export const getListAllMarketPrice = (visit: Visit) => items(visit, 'JOIN', isPriced);

const isInvalid = (amount: Amount) => `(${amount} IS NULL OR ${amount} BETWEEN 1 AND 999 OR ${amount} % 1000 <> 0)`;

/**
 * The rows that prevent a send. `flags` says which amounts are asked for: in each of these rows, one of them is missing
 * or no valid price, or another amount is entered. Without flags, returns the rows that have any amount.
 */
export const getListUpload_MarketPrice = ({ workId }: Visit, flags: Partial<Record<Amount, unknown>> = {}) =>
  query<Pick<PriceRow, 'productId' | Amount>>(
    `SELECT productId, ${amounts} FROM marketPriceResult
     WHERE workId = ? AND (${amounts.map((name) => (isOn(flags[name]) ? isInvalid(name) : `${name} IS NOT NULL`)).join(' OR ')})
     ORDER BY rowid`,
    valuesOf([workId]),
  );

const entries = enteredColumns(marketPriceResult, { priceValue: asEntered, netValue: asEntered, fsmValue: asEntered });

/** Saves the amounts that `row` has. The others stay as they are. */
export const updateItemPrice = (id: number, row: EntriesOf<typeof entries>) => entries.change({ id }, row);
