import { ToastSuccess } from '@/core/overlay/toasts';
import { getDataSellIn } from '@/storage/sellIn/lines';
import { getSellInByServer } from '@/storage/sellIn/orders';
import { settleSellIn, uploadSellIn } from '@/storage/sellIn/sends';
import type { ReportVisit } from '@/storage/send/sendReport';
import { mayHaveArrived, noteReturn } from '@/storage/visits/reportState';
import { stillToSend } from '../../kit/rules/arrived';
import { isListed } from './listed';

/** Sends the lines of a visit, without those that arrived when an answer was lost. */
export async function sendLines(visit: ReportVisit) {
  if (await mayHaveArrived(visit)) {
    const lines = await getDataSellIn(visit);
    const waiting = lines.filter(({ isUploaded }) => isUploaded !== 1);
    const day = String(visit.workDate);
    const left = await stillToSend({
      items: waiting,
      accepted: lines.filter(({ isUploaded }) => isUploaded === 1),
      listed: await getSellInByServer({ ShopId: visit.shopId ?? 0, FromDate: day, ToDate: day }),
      isSame: isListed,
      nameOf: ({ productName, categoryName }) => productName ?? categoryName,
    });
    if (!left) return;
    const arrived = waiting.filter((line) => !left.includes(line));
    if (arrived.length) await settleSellIn(visit, arrived, !left.length);
    if (!left.length) return ToastSuccess('Đã gửi hết dữ liệu');
    await noteReturn(visit);
  }
  await uploadSellIn(visit);
}
