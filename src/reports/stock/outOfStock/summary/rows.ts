import { dataOf } from '@/core/request/dataOf';
import { OOSAPI, type SummaryKind } from '@/storage/stock/outOfStock/OOSAPI';
import type { GroupedRow } from '../../../kit/groupedRows/grouping';

// The summary of out-of-stock products, for managers. Each request sends the whole rows that the user has pressed, and
// the server takes what it needs.

export interface OOSSummaryDealerRow {
  dealerName: string | null;
  titleShopOOS: string | null;
  shopOOS: number | null;
  totalShopHCP: number | null;
  titleProductOOS: string | null;
  productOOS: number | null;
  /** The title of the dealer's own page. */
  titleGroup: string | null;
}

/** A state of products, with its colour. */
export interface OOSSummaryLegendRow {
  itemId: number;
  itemName: string;
  colorStatus: string;
}

export interface OOSSummaryProductRow extends GroupedRow {
  productId: number;
  productName: string | null;
  productCode: string | null;
  /** The name of its state in the legend. */
  highlightDescription: string | null;
  colorHighlight: string | null;
  shopDisplay: number | null;
  /** The percentage of stores where the product is out of stock. */
  percentOOS: number | null;
  shopOOS: number | null;
  titleShopDisplay: string | null;
  titleShopOOS: string | null;
}

export interface OOSSummaryShopRow {
  shopId: number;
  shopName: string | null;
  shopCode: string | null;
  address: string | null;
}

/** The server's rows. After a failure the user is told, and the result is undefined. */
export const summaryOf = <Row extends object>(kind: SummaryKind, filter: object) =>
  dataOf<Row[]>((onRows) => OOSAPI.GetListSummary(kind, filter, onRows));
