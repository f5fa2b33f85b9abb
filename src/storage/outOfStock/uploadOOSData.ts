import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { URL_UPLOAD_OOS } from '@/editions/config';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { visitDate } from '../visitRows/visitDate';
import type { Line } from './lines';

const way: Way<UploadReply> = {
  endpoint: {
    method: 'POST',
    address: URL_UPLOAD_OOS,
    failure: { status: 0, messeger: 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát' },
  },
  body: (visit, details) => ({
    ShopId: visit.shopId,
    WorkDate: visitDate(visit),
    oosDetail: JSON.stringify(details),
  }),
};

/** Sends lines and tells how it went; `done` hears of every end. Which lines count as sent is left to the screen. */
export async function uploadOOSData(
  visit: ReportVisit,
  lines: Pick<Line, 'productId' | 'oos'>[],
  success?: () => unknown,
  done?: () => unknown,
): Promise<void> {
  const ofDay = { ShopId: visit.shopId, WorkDate: visitDate(visit) };
  const data = lines.map(({ productId, oos }) => ({ ...ofDay, ProductId: productId, OOS: oos }));
  const reply = await sendReport({ visit, data, photos: [], way, task: false, files: false });
  const accepted = isAccepted(way.endpoint, reply);
  if (accepted) {
    alertNotify(textOf(reply));
    await success?.();
  }
  await done?.();
  if (!accepted) alertError(textOf(reply));
}
