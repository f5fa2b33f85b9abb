import { isAccepted, isLost, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { holding } from '@/core/view/unsaved';
import { markingSent, write } from '../database/rows';
import { readReport } from '../send/reportRows';
import { atTop, finishing, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { sellIn } from '../tables';
import type { SellInRow } from './lines';

/** A line as it travels. */
interface SellInLine {
  OrderNo: string | null;
  DealerId: number | null;
  CompetitorId: number | null;
  CategoryId: number | null;
  /** 0 for another brand. */
  ProductId: number | null;
  Quantity: number | null;
  /** The distributor's. */
  PriceNPP?: number | null;
  Price: number | '' | null;
  Note: string | null;
}

/** A line that is ordered outside a visit, and kept by the server alone. Without a price, that is "". */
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

/** Sends the lines of a visit that the server does not have, and tells how it went. */
export async function uploadSellIn(visit: ReportVisit) {
  await sendReport(way, visit, async () => {
    const { shopId, workDate } = visit;
    const { rows, markSent } = await readReport(sellIn, { shopId, workDate }, 'isUploaded');
    const unsent = rows.filter(({ isUploaded }) => isUploaded !== 1);
    return { data: unsent.map((line) => ({ ...lineOf(line), PriceNPP: line.priceNPP })), markSent, photos: [] };
  });
}

/** Some lines have arrived, though no answer told so; with `isAll` nothing else waits. */
export const settleSellIn = (visit: ReportVisit, lines: SellInRow[], isAll: boolean) =>
  write(sellIn, () => [...markingSent(sellIn, 'isUploaded', lines), ...(isAll ? finishing(visit) : [])]);

/** Sends one line for a store, and answers what became of it. Who sends several tests the network once before. */
export async function uploadSellInByShop(line: StoreLine) {
  const reply = await holding(request(upload, { body: bodyOf(line, [lineOf(line)]) }));
  return { accepted: isAccepted(upload, reply), isLost: isLost(reply), text: textOf(reply) };
}
