/*
 * Sends the out-of-stock lines of a visit through `sendReport`. `way` fixes the endpoint, the
 * shape of the body and how the user is told, while `uploadOOSData` prepares the lines and runs
 * the callbacks afterwards.
 */
import type { UploadReply } from '@/core/request/reply';
import { URL_UPLOAD_OOS } from '@/editions/config';
import { byDialog, type ReportVisit, sendReport, type Way } from '../../send/sendReport';
import { visitDate } from '../../visitRows/visitDate';
import type { Line } from './lines';

const way: Way<UploadReply> = {
  endpoint: {
    method: 'POST',
    address: URL_UPLOAD_OOS,
    failure: { status: 0, messeger: 'Kết nối với hệ thống thất bại, vui lòng thử lại trong giây lát' },
  },
  // `oosDetail` is JSON text inside the body, not a nested list.
  body: (visit, details) => ({
    ShopId: visit.shopId,
    WorkDate: visitDate(visit),
    oosDetail: JSON.stringify(details),
  }),
  told: byDialog,
  task: false,
  files: false,
};

/** Sends lines and tells how it went; `done` hears of every end. Which lines count as sent is left to the screen. */
export async function uploadOOSData(
  visit: ReportVisit,
  lines: Pick<Line, 'productId' | 'oos'>[],
  success?: () => unknown,
  done?: () => unknown,
): Promise<void> {
  // Store and day are repeated in each line, as well as in the outer body.
  const ofDay = { ShopId: visit.shopId, WorkDate: visitDate(visit) };
  const data = lines.map(({ productId, oos }) => ({ ...ofDay, ProductId: productId, OOS: oos }));
  const { isAccepted } = await sendReport(way, visit, () => ({ data, photos: [] }));
  if (isAccepted) await success?.();
  // Runs after a refusal too, and after `success` has finished when the send was accepted.
  await done?.();
}
