import type { SqlValue } from '@/platform/sqlite';
import { type Column, columnsOf, valuesOf, write } from '../database/rows';
import type { Row, TableDefinition } from '../tables';

export interface VisitSeed<Table extends TableDefinition> {
  /** What tells the visit's rows from all others: `{ workId }`, or a store and day. */
  visit: Partial<Row<Table>>;
  /** The columns of which the visit has each combination once. */
  item: readonly Column<Table>[];
  /** A combination stays out when the visit has a row with these; all of `item` unless given. */
  known?: readonly Column<Table>[];
  /** What else a new row holds: expressions over `from`. */
  columns: Partial<Record<Column<Table>, string>>;
  /** Master data with the last history joined, up to its WHERE clause; `values` are its parameters ?1, ?2, … */
  from: string;
  values?: SqlValue[];
  /** Only a visit that has no row yet: items that come later stay out. */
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
    const parameters = ofVisit.map((_, place) => `?${values.length + place + 1}`);
    const mine = `${table.tableName} WHERE ${ofVisit.map((name, place) => `${name} IS ${parameters[place]}`).join(' AND ')}`;
    const expressions = Object.entries<string | undefined>(columns).map(([name, value]) => `${value} AS ${name}`);
    // SQLite makes an index of the distinct ones, where it would look through the visit for each item.
    const lacking = `LEFT JOIN (SELECT DISTINCT ${known}, 1 AS isKnown FROM ${mine}) AS old
      ON ${known.map((name) => `old.${name} IS new.${name}`).join(' AND ')} WHERE isKnown IS NULL`;
    const sql = `INSERT INTO ${table.tableName} (${[...ofVisit, ...names]})
      SELECT ${[...parameters, ...names.map((name) => `new.${name}`)]} FROM (SELECT ${expressions} FROM ${from}) AS new
      ${once ? `WHERE NOT EXISTS (SELECT 1 FROM ${mine})` : lacking} GROUP BY ${item.map((name) => `new.${name}`)}`;
    return [{ sql, params: [...values, ...valuesOf(visit)] }];
  });
