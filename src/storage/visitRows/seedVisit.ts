import type { SqlValue } from '@/platform/sqlite';
import { type Column, columnsOf, valuesOf, write } from '../database/rows';
import type { Row, TableDefinition } from '../tables';

export interface VisitSeed<Table extends TableDefinition> {
  /** Identifies the visit's rows: `{ workId }`, or a store and day. */
  visit: Partial<Row<Table>>;
  /** The columns that identify an item. The visit gets one row for each combination of their values. */
  item: readonly Column<Table>[];
  /** An item is left out when the visit has a row with the same values in these columns, by default those of `item`. */
  known?: readonly Column<Table>[];
  /** The other columns of a new row, as SQL expressions over `from`. */
  columns: Partial<Record<Column<Table>, string>>;
  /**
   * SQL after "FROM", including the WHERE clause: master data, mostly joined with the last history. `values` are its
   * parameters ?1, ?2, …
   */
  from: string;
  values?: SqlValue[];
  /** Inserts rows only when the visit has none yet, so that later items stay out. */
  once?: true;
}

/**
 * Inserts the rows that a visit lacks. It is one statement, so that two screens that open at once seed a visit once, and
 * what the user entered stays as it is.
 */
export const seedVisit = <Table extends TableDefinition>(table: Table, seed: VisitSeed<Table>) =>
  write(table, () => {
    const { visit, item, known = item, columns, from, values = [], once } = seed;
    const ofVisit = columnsOf(table, Object.keys(visit));
    const names = columnsOf(table, Object.keys(columns));
    const parameters = ofVisit.map((_, index) => `?${values.length + index + 1}`);
    const mine = `${table.tableName} WHERE ${ofVisit.map((name, index) => `${name} IS ${parameters[index]}`).join(' AND ')}`;
    const expressions = Object.entries<string | undefined>(columns).map(([name, value]) => `${value} AS ${name}`);
    // With DISTINCT, SQLite makes an index. Otherwise it would search all rows of the visit for each item.
    const lacking = `LEFT JOIN (SELECT DISTINCT ${known}, 1 AS isKnown FROM ${mine}) AS old
      ON ${known.map((name) => `old.${name} IS new.${name}`).join(' AND ')} WHERE isKnown IS NULL`;
    const sql = `INSERT INTO ${table.tableName} (${[...ofVisit, ...names]})
      SELECT ${[...parameters, ...names.map((name) => `new.${name}`)]} FROM (SELECT ${expressions} FROM ${from}) AS new
      ${once ? `WHERE NOT EXISTS (SELECT 1 FROM ${mine})` : lacking} GROUP BY ${item.map((name) => `new.${name}`)}`;
    return [{ sql, params: [...values, ...valuesOf(visit)] }];
  });
