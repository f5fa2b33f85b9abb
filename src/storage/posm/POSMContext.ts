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

/** Sends the day's products that are not sent. The callback hears the acceptance, or that there is nothing to send. */
async function PosmUpload(visit: ReportVisit, callback: Callback) {
  const where = storeAndDay(visit);
  const unsent = await query(
    'SELECT id FROM posmByShop WHERE shopId = ? AND reportDate = ? AND upload IS NOT 1 LIMIT 1',
    valuesOf(where),
  );
  if (!unsent.length) return callback({ statusId: 500, messager: 'Không có dữ liệu báo cáo' });
  return sendAndTell(
    visit,
    async () => {
      const { rows, markSent } = await readReport(posmByShop, where, 'upload');
      return { data: rows.filter(({ upload }) => upload !== 1), markSent };
    },
    callback,
  );
}

/** Sends all that is installed. The callback hears the acceptance. */
const UploadReport = (visit: ReportVisit, callback: Callback) =>
  sendAndTell(
    visit,
    async () => {
      const { rows, markSent } = await readReport(posmResult, storeAndDay(visit), 'upload');
      return { data: rows, markSent };
    },
    callback,
  );

/** The material at the point of sale: on the products of a store, and installed in it. */
export const POSMContext = { ...products, ...installation, PosmUpload, UploadReport };
