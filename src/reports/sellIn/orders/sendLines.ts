import { getDataSellIn } from '@/storage/sellIn/lines';
import { markingSellIn, uploadSellIn } from '@/storage/sellIn/sends';
import { sendNewRows } from '@/storage/send/sendNewRows';
import type { ReportVisit } from '@/storage/send/sendReport';
import { findOrders, nameOfLine } from './listed';

/** Sends the lines of a visit that the server does not have. */
export async function sendLines(visit: ReportVisit) {
  const lines = await getDataSellIn(visit);
  const day = String(visit.workDate);
  await sendNewRows({
    visit,
    rows: lines.filter(({ isUploaded }) => isUploaded !== 1),
    // A line that is deleted and entered anew corrects the one that was sent.
    id: ({ dealerId, competitorId, categoryId, productId }) => [dealerId, competitorId, categoryId, productId].join(),
    nameOf: nameOfLine,
    find: (went) => findOrders(went, { ShopId: visit.shopId ?? 0, FromDate: day, ToDate: day }),
    send: (left) => uploadSellIn(visit, left),
    marking: markingSellIn,
  });
}
