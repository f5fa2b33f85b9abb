import type { SqlValue } from '@/platform/sqlite';
import { markSent, QueryStringSql } from '../database';
import type { Row, TableDefinition } from '../tables';

type Column<Table extends TableDefinition> = keyof Table['columns'] & string;

/** Reads the rows of a report; `markSent` then marks what was read, and leaves what was added or changed since. */
export async function readReport<Table extends TableDefinition>(
  table: Table,
  /** Columns and what they hold: one value, or any of a list. */
  where: { [Name in Column<Table>]?: SqlValue | readonly SqlValue[] | undefined },
  /** The column that says "sent". */
  flag: Column<Table>,
) {
  const conditions = Object.keys(where).map((column) => `${column} IN (SELECT value FROM json_each(?))`);
  const { res: rows, err } = await QueryStringSql<Row<Table>>(
    `SELECT * FROM ${table.tableName} WHERE ${conditions.join(' AND ')}`,
    Object.values(where).map((value) => JSON.stringify([value ?? null].flat())),
  );
  if (err) throw err;
  return { rows, markSent: () => markSent(table, flag, rows) };
}
