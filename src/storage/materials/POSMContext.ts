import { ToastError } from '@/core/overlay/toasts';
import type { ApiReply } from '@/core/request/reply';
import { readReport } from '../send/reportRows';
import { sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';
import { posmByShop, posmResult, type TableDefinition } from '../tables';
import type { RowsWhere } from '../visitRows/rowsWhere';
import * as installation from './installation';
import * as products from './products';
import { idsOf, listedRows } from './products';
import { storeAndDay } from './visit';

type Callback = (reply: ApiReply) => unknown;
type ReportTable = TableDefinition<{ upload: 'INTEGER' }>;

/**
 * Makes a function that sends rows of a table, even those that are already sent. It calls the callback only after an
 * acceptance.
 */
const sending = <Table extends ReportTable>(
  table: Table,
  which: (visit: ReportVisit) => RowsWhere<Table> | Promise<RowsWhere<Table>>,
) => {
  return (visit: ReportVisit, callback?: Callback) =>
    sendAndTell(
      visit,
      async () => {
        const { rows, markSent } = await readReport(table, await which(visit), 'upload');
        return { data: rows, markSent };
      },
      callback,
    );
};

const nothing: ApiReply = { statusId: 500, messager: 'Không có dữ liệu báo cáo' };

const sendListed = sending(posmByShop, async (visit) => ({ id: idsOf(await listedRows(visit)) }));

/** Also calls the callback if there is nothing to send. */
async function PosmUpload(visit: ReportVisit, callback?: Callback) {
  if ((await listedRows(visit)).length) return sendListed(visit, callback);
  ToastError(nothing.messager);
  return callback?.(nothing);
}

/** The material at the point of sale: on the products of a store, and installed in it. */
export const POSMContext = { ...products, ...installation, PosmUpload, UploadReport: sending(posmResult, storeAndDay) };
