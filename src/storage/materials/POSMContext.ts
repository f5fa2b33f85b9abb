import type { ApiReply } from '@/core/request/reply';
import { readReport } from '../send/reportRows';
import { ofUnsent } from '../send/rowSends';
import { sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';
import { posmByShop, posmResult } from '../tables';
import * as installation from './installation';
import * as products from './products';
import { storeAndDay } from './visit';

/** Sends all that is installed. The callback hears the acceptance. */
const UploadReport = (visit: ReportVisit, callback: (reply: ApiReply) => unknown) =>
  sendAndTell(
    visit,
    async () => {
      const { rows, markSent } = await readReport(posmResult, storeAndDay(visit), 'upload');
      return { data: rows, markSent };
    },
    callback,
  );

/** The material at the point of sale: on the products of a store, and installed in it. */
export const POSMContext = {
  ...products,
  ...installation,
  PosmUpload: ofUnsent(posmByShop, storeAndDay),
  UploadReport,
};
