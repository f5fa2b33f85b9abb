import { dataOf } from '@/core/request/dataOf';
import { OOSAPI, type SummaryKind } from '@/storage/stock/outOfStock/OOSAPI';
import type { GroupedRow } from '../../../kit/groupedRows/grouping';

// What managers learn of the products that are out of stock. Each question carries the whole row that led to it: the
// server picks what it needs.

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
  /** Of 100 stores. */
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

/** The server's rows; nothing after a failure, which the user reads. */
export const summaryOf = <Row extends object>(kind: SummaryKind, filter: object) =>
  dataOf<Row[]>((onRows) => OOSAPI.GetListSummary(kind, filter, onRows));
