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
 * Makes the send function of a report whose screen holds the rows. An accepted send marks all rows that the database
 * had when it began, even empty ones.
 */
export const ofScreen = <Table extends ReportTable, Item extends object = object>(
  table: Table,
  /** Selects the rows of the report in the table. */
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

/** Makes the send function for a report's unsent rows. The callback runs on acceptance, or if there are none. */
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
