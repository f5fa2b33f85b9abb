import type { SqlValue } from '@/platform/sqlite';
import { type Column, columnsOf, valuesOf, write } from '../database/rows';
import type { Row, TableDefinition } from '../tables';

export interface VisitSeed<Table extends TableDefinition> {
  /** What tells the visit's rows from all others: `{ workId }`, or a store and day. */
  visit: Partial<Row<Table>>;
  /** The column of which the visit has each value once. */
  item: Column<Table>;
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
    const { visit, item, columns, from, values = [], once } = seed;
    const ofVisit = columnsOf(table, Object.keys(visit));
    const names = columnsOf(table, Object.keys(columns));
    const parameter = (_: string, place: number) => `?${values.length + place + 1}`;
    const same = ofVisit.map((name, place) => `${name} IS ${parameter(name, place)}`).join(' AND ');
    const known = `SELECT ${item} FROM ${table.tableName} WHERE ${same}`;
    const expressions = Object.entries<string | undefined>(columns).map(([name, value]) => `${value} AS ${name}`);
    const sql = `INSERT INTO ${table.tableName} (${[...ofVisit, ...names]})
      SELECT ${[...ofVisit.map(parameter), ...names]} FROM (SELECT ${expressions} FROM ${from})
      WHERE ${once ? `NOT EXISTS (${known})` : `${item} NOT IN (${known} AND ${item} IS NOT NULL)`} GROUP BY ${item}`;
    return [{ sql, params: [...values, ...valuesOf(visit)] }];
  });
