import type { SqlValue } from '@/platform/sqlite';
import { type Column, columnsOf } from '../database/rows';
import type { TableDefinition } from '../tables';

/** Columns and their values: one value, or any of a list. An undefined or null value matches no row. */
export type RowsWhere<Table extends TableDefinition> = {
  [Name in Column<Table>]?: SqlValue | readonly SqlValue[] | undefined;
};

/** The condition of a statement, and its values. */
export function rowsWhere<Table extends TableDefinition>(table: Table, where: RowsWhere<Table>): [string, SqlValue[]] {
  // The plus removes the type of the value, so that the number 5 finds the text "5", too.
  const conditions = columnsOf(table, Object.keys(where)).map((name) => `${name} IN (SELECT +value FROM json_each(?))`);
  const values = Object.values<SqlValue | readonly SqlValue[] | undefined>(where);
  return [conditions.join(' AND '), values.map((value) => JSON.stringify([value ?? null].flat()))];
}
