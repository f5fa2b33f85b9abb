import { ToastError } from '@/core/overlay/toasts';
import type { ApiReply } from '@/core/request/reply';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import { readReport } from '../send/reportRows';
import { sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';
import { posmByShop, posmResult } from '../tables';
import * as installation from './installation';
import * as products from './products';
import { storeAndDay } from './visit';

type Callback = (reply: ApiReply) => unknown;

/** Sends all that the store has in a table on the day. The callback hears the acceptance. */
const ofDay = (table: typeof posmByShop | typeof posmResult) => (visit: ReportVisit, callback?: Callback) =>
  sendAndTell(
    visit,
    async () => {
      const { rows, markSent } = await readReport(table, storeAndDay(visit), 'upload');
      return { data: rows, markSent };
    },
    callback,
  );

const nothing: ApiReply = { statusId: 500, messager: 'Không có dữ liệu báo cáo' };

/** The callback also hears that there is nothing to send. */
async function PosmUpload(visit: ReportVisit, callback?: Callback) {
  const any = 'SELECT 1 FROM posmByShop WHERE shopId = ? AND reportDate = ? LIMIT 1';
  if ((await query(any, valuesOf(storeAndDay(visit)))).length) return ofDay(posmByShop)(visit, callback);
  ToastError(nothing.messager);
  return callback?.(nothing);
}

/** The material at the point of sale: on the products of a store, and installed in it. */
export const POSMContext = { ...products, ...installation, PosmUpload, UploadReport: ofDay(posmResult) };
