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

// The prices of a visit, from those on that the server last had of the store. Two reports fill in the same rows.

type Visit = Partial<WorkInfo>;
type PriceRow = Row<typeof marketPriceResult>;
type Product = Row<typeof products>;

/** The listed price, the real selling price, and the bonus of the seller. */
export const amounts = ['priceValue', 'netValue', 'fsmValue'] as const;
export type Amount = (typeof amounts)[number];

const history: Endpoint<object> = { address: 'history/marketprice', patience: 15_000, failure: [] };

/** Gets the prices that the server last had of a store. */
export async function getHistoryMarketPrice(shopId: number | null | undefined): Promise<void> {
  await insertHistoryMarketPrice(listIn(await request(history, { headers: { shopId } })) ?? []);
}

/** They are there for one store at a time. */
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

/** Without the own one. */
export const GetOnlyCompetitor = async () =>
  (await dataCompetitorMarketPrice()).filter(({ competitorId }) => competitorId !== _competitorId);

// Rows.

/** Gives the visit a row for each product that it lacks; `start` is an amount that the store has no history of. */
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
  /** Its place in the list. */
  indexMain: number;
  /** The brand, by both of its names. */
  competitorId: number | null;
  divisionId: number | null;
  /** 0: the product has no row, and keeps nothing. */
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

/** The other report has rows for more than these. */
const isPriced = `productName IS NOT NULL AND ${isProduct}`;

/** The products of a brand, or of each. They get their rows, with 0 where the store has no history. */
export async function getListMarketPrice(visit: Visit, brandId?: number): Promise<MarketPriceItem[]> {
  await seed(visit, 0, isPriced);
  return brandId === undefined ? getListAllMarketPrice(visit) : items(visit, 'LEFT JOIN', 'type = ?2', brandId);
}

/** The other brands' products, or all of them, without an amount where the store has no history. */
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
 * The rows that stand in the way of a send: an amount that is asked for is missing or no price, or one that is not asked
 * for is there. Without flags these are the rows with any amount.
 */
export const getListUpload_MarketPrice = ({ workId }: Visit, flags: Partial<Record<Amount, unknown>> = {}) =>
  query<Pick<PriceRow, 'productId' | Amount>>(
    `SELECT productId, ${amounts} FROM marketPriceResult
     WHERE workId = ? AND (${amounts.map((name) => (isOn(flags[name]) ? isInvalid(name) : `${name} IS NOT NULL`)).join(' OR ')})
     ORDER BY rowid`,
    valuesOf([workId]),
  );

const entries = enteredColumns(marketPriceResult, { priceValue: asEntered, netValue: asEntered, fsmValue: asEntered });

/** Keeps what a row has of the amounts, as it is typed. */
export const updateItemPrice = (id: number, row: EntriesOf<typeof entries>) => entries.change({ id }, row);
