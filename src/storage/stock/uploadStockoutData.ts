import { today } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import type { UploadReply } from '@/core/request/reply';
import { URL_UPLOAD_STOCK } from '@/editions/config';
import { readReport } from '../send/reportRows';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { stockout } from '../tables';
import type { StockRow } from './entries';

type Reply = Partial<UploadReply> & { statusId?: number };

const failure: Reply = { statusId: 404, messeger: 'Lỗi kết nối dữ liệu với hệ thống' };

const way: Way<Reply> = {
  endpoint: { method: 'POST', address: URL_UPLOAD_STOCK, failure },
  // The server saves these counts under the day of the send, not under that of the visit.
  body: ({ shopId }, details) => ({
    WorkDate: String(today()),
    ShopId: shopId,
    Details: JSON.stringify(details),
  }),
  told: { refused: (text) => ToastError(text) },
  files: false,
};

/** Sends the stock of a visit. The callback gets the server's reply, or `failure` if none came. */
export async function uploadStockoutData(
  rows: Pick<StockRow, 'productId' | 'quanity' | 'displayComment'>[],
  visit: ReportVisit,
  callback?: (reply: Reply) => unknown,
): Promise<void> {
  const data = rows.map(({ productId, quanity, displayComment }) => ({
    productId,
    quantity: quanity,
    noteStock: displayComment,
  }));
  const { reply } = await sendReport(way, visit, async () => {
    const carried = { workId: visit.workId, productId: rows.map(({ productId }) => productId) };
    const { markSent } = await readReport(stockout, carried, 'upload');
    return { data, markSent, photos: [] };
  });
  await callback?.(reply);
}
