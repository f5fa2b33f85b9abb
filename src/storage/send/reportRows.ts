import { QueryStringSql } from '../database';
import { type Column, markingSent } from '../database/rows';
import type { Row, TableDefinition } from '../tables';
import { type RowsWhere, rowsWhere } from '../visitRows/rowsWhere';

/** Reads the rows of a report. `markSent` marks exactly these as sent, and none that was added or changed since. */
export async function readReport<Table extends TableDefinition>(
  table: Table,
  where: RowsWhere<Table>,
  /** The column that says "sent". */
  flag: Column<Table>,
) {
  const [condition, values] = rowsWhere(table, where);
  const { res: rows, err } = await QueryStringSql<Row<Table>>(
    `SELECT * FROM ${table.tableName} WHERE ${condition} ORDER BY rowid`,
    values,
  );
  if (err) throw err;
  return { rows, markSent: () => markingSent(table, flag, rows) };
}
