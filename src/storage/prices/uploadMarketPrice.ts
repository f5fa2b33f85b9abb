/*
 * Sends the price rows of a visit as one report without photos, after checking that there are any,
 * and passes the outcome to the callback.
 */
import type { ApiReply } from '@/core/request/reply';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { readReport } from '../send/reportRows';
import { commonUpload, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { marketPriceResult } from '../tables';

const way: Way<ApiReply> = {
  ...commonUpload,
  endpoint: {
    ...commonUpload.endpoint,
    // A failed request yields this object, which has the shape of a server's reply and carries the
    // error's message.
    failure: ({ message }) => ({ statusId: 500, messager: `Lỗi: ${message}` }),
  },
  files: false,
};

/** Sends all prices of a visit, if it has any. The callback gets the server's text. */
export async function uploadMarketPrice(
  visit: ReportVisit,
  callback: (message: string, accepted: boolean) => unknown,
): Promise<void> {
  const any = 'SELECT 1 FROM marketPriceResult WHERE workId = ? LIMIT 1';
  // Without rows the callback is not called at all. Rows already sent count too, as the query has
  // no condition on isUploaded.
  if (!(await query(any, valuesOf([visit.workId]))).length) return;
  const { isAccepted, text } = await sendReport(way, visit, async () => {
    const { rows, markSent } = await readReport(marketPriceResult, { workId: visit.workId }, 'isUploaded');
    return { data: rows, markSent, photos: [] };
  });
  await callback(text, isAccepted);
}
