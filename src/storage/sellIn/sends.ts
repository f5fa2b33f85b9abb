import { deliver } from '@/core/request/ask';
import type { UploadReply } from '@/core/request/reply';
import type { Endpoint } from '@/core/request/request';
import { markingSent } from '../database/rows';
import { atTop, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { sellIn } from '../tables';
import type { SellInRow } from './lines';

/** A line as it is sent. */
interface SellInLine {
  OrderNo: string | null;
  DealerId: number | null;
  CompetitorId: number | null;
  CategoryId: number | null;
  /** 0 for another brand. */
  ProductId: number | null;
  Quantity: number | null;
  /** The distributor's price. */
  PriceNPP?: number | null;
  Price: number | '' | null;
  Note: string | null;
}

/** A line that is ordered outside a visit and is only saved on the server. A missing price is "". */
export type StoreLine = Omit<SellInRow, 'id' | 'priceNPP' | 'priceValue' | 'isUploaded'> & { priceValue: number | '' };

const lineOf = (line: SellInRow | StoreLine): SellInLine => ({
  OrderNo: line.orderNo,
  DealerId: line.dealerId,
  CompetitorId: line.competitorId,
  CategoryId: line.categoryId,
  ProductId: line.productId,
  Quantity: line.quantityValue,
  Price: line.priceValue,
  Note: line.notes,
});

const bodyOf = ({ shopId, workDate }: Pick<ReportVisit, 'shopId' | 'workDate'>, lines: unknown) => ({
  ShopId: shopId,
  WorkDate: workDate,
  Details: JSON.stringify(lines),
});

const upload: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'sellin/upload',
  failure: ({ message }) => ({ status: 0, messeger: message }),
};

const way: Way<UploadReply> = { endpoint: upload, body: bodyOf, told: atTop, files: false };

/** Sends lines of a visit and tells the user the outcome. */
export const uploadSellIn = (visit: ReportVisit, lines: readonly SellInRow[]) =>
  sendReport(way, visit, () => ({
    data: lines.map((line) => ({ ...lineOf(line), PriceNPP: line.priceNPP })),
    markSent: () => markingSellIn(lines),
    photos: [],
  }));

/** The statements that mark lines as sent. */
export const markingSellIn = (lines: readonly SellInRow[]) => markingSent(sellIn, 'isUploaded', lines);

/** Sends one line for a store and returns the outcome. The caller has to check the network first. */
export const uploadSellInByShop = (line: StoreLine) => deliver(upload, { body: bodyOf(line, [lineOf(line)]) });
