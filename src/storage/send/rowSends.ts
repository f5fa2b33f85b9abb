import { ToastError } from '@/core/overlay/toasts';
import type { ApiReply } from '@/core/request/reply';
import { query } from '../database';
import type { TableDefinition } from '../tables';
import { type RowsWhere, rowsWhere } from '../visitRows/rowsWhere';
import { readReport } from './reportRows';
import { type Callback, sendAndTell } from './sendAndTell';
import type { ReportVisit } from './sendReport';

type ReportTable = TableDefinition<{ upload: 'INTEGER' }>;

export const ofVisit = ({ workId }: ReportVisit) => ({ workId });

/**
 * The send of a report whose screen holds the rows. It reads them after the last question: what is entered until here is
 * marked, and so are the rows that were left empty.
 */
export const ofScreen = <Table extends ReportTable, Item extends object = object>(
  table: Table,
  /** The rows of the report. */
  which: (visit: ReportVisit, rows: Item[]) => RowsWhere<Table>,
) => {
  return (rows: Item[], visit: ReportVisit, success?: Callback, failure?: Callback) =>
    sendAndTell(
      visit,
      async () => {
        const { markSent } = await readReport(table, which(visit, rows), 'upload');
        return { data: rows, markSent };
      },
      success,
      failure,
    );
};

const nothing: ApiReply = { statusId: 500, messager: 'Không có dữ liệu báo cáo' };

/** The send of what is not sent yet. The callback hears the acceptance, or that there is nothing to send. */
export const ofUnsent = <Table extends ReportTable>(table: Table, which: (visit: ReportVisit) => RowsWhere<Table>) => {
  return async (visit: ReportVisit, callback: (reply: ApiReply) => unknown) => {
    const [condition, values] = rowsWhere(table, which(visit));
    const unsent = `SELECT 1 FROM ${table.tableName} WHERE ${condition} AND upload IS NOT 1 LIMIT 1`;
    const waits = await query(unsent, values);
    if (!waits.length) {
      ToastError(nothing.messager);
      return callback(nothing);
    }
    return sendAndTell(
      visit,
      async () => {
        const { rows, markSent } = await readReport(table, which(visit), 'upload');
        return { data: rows.filter(({ upload }) => upload !== 1), markSent };
      },
      callback,
    );
  };
};
