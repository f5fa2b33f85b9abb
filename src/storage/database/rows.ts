// Functions that read and write tables. Writes return `{res}`, the number of rows, or `{err}`. They run in the order of
// the calls, each completely or not at all.
import type { SqlValue, Statement } from '@/platform/sqlite';
import type { Row, TableDefinition } from '../tables';
import { type Answer, answer } from './answer';
import { inserting, rowsOf } from './definitionWrites';
import { Store } from './employeeFile';
import { QueryStringSql } from './statements';

export type Column<Table extends TableDefinition> = keyof Table['columns'] & string;

/** The rows of a statement; none when it fails. */
export const query = async <Found extends object = Record<string, SqlValue>>(sql: string, values?: SqlValue[]) =>
  (await QueryStringSql<Found>(sql, values)).res ?? [];

export async function write(
  { tableName }: TableDefinition,
  statements: () => Statement[],
  count = rowsOf,
): Promise<Answer<number>> {
  const database = await Store();
  const written = await answer(async () => count(await database.write(statements())));
  if (written.err) console.log(`${tableName}: ${written.err.message}`);
  return written;
}

/** Returns the names if the table has all these columns, and throws otherwise, because they become part of the SQL. */
export function columnsOf({ tableName, columns }: TableDefinition, names: string[]): string[] {
  const unknown = names.find((name) => !Object.hasOwn(columns, name));
  if (unknown !== undefined) throw new Error(`${tableName} has no column ${unknown}`);
  return names;
}

const sets = (names: string[]) => names.map((name) => `${name} = ?`).join(', ');
export const matches = (names: readonly string[]) => names.map((name) => `${name} IS ?`).join(' AND ');
export const valuesOf = (record: object) => Object.values(record).map((value: SqlValue | undefined) => value ?? null);

/** Inserts a record when no row has the key. */
export const insertMissing = ({ tableName }: TableDefinition, record: object, key: object): Statement => ({
  sql: `INSERT INTO ${tableName} (${Object.keys(record)}) SELECT ${Object.keys(record).map(() => '?')}
    WHERE NOT EXISTS (SELECT 1 FROM ${tableName} WHERE ${matches(Object.keys(key))})`,
  params: [...valuesOf(record), ...valuesOf(key)],
});

/**
 * Returns the statements that write values to the row with this key, or insert it when there is none. In one write,
 * they never make two rows, however fast the user types.
 */
export function upserting<Table extends TableDefinition>(
  table: Table,
  key: Partial<Row<Table>>,
  values: Partial<Row<Table>>,
): Statement[] {
  const keyNames = columnsOf(table, Object.keys(key));
  const names = columnsOf(table, Object.keys(values));
  const update = {
    sql: `UPDATE ${table.tableName} SET ${sets(names)} WHERE ${matches(keyNames)}`,
    params: [...valuesOf(values), ...valuesOf(key)],
  };
  const insert = insertMissing(table, { ...key, ...values }, key);
  return names.length ? [update, insert] : [insert];
}

export const upsert = <Table extends TableDefinition>(...row: Parameters<typeof upserting<Table>>) =>
  write(row[0], () => upserting(...row));

const asRows = (names: string[]) =>
  `(SELECT ${names.map((name, index) => `value->>${index} AS ${name}`)} FROM json_each(?))`;
const asJson = (names: string[], rows: readonly object[]) =>
  JSON.stringify(rows.map((row) => names.map((name) => (row as Record<string, unknown>)[name])));

/** Inserts the rows whose key columns no row of the table has yet. */
export const seedMissing = <Table extends TableDefinition>(
  table: Table,
  rows: Partial<Row<Table>>[],
  keyColumns: Column<Table>[],
) =>
  write(table, () => {
    const names = Object.keys(table.columns);
    const same = columnsOf(table, keyColumns).map((name) => `old.${name} IS new.${name}`);
    const sql = `INSERT INTO ${table.tableName} (${names}) SELECT * FROM ${asRows(names)} AS new
      WHERE NOT EXISTS (SELECT 1 FROM ${table.tableName} AS old WHERE ${same.join(' AND ')})`;
    return [{ sql, params: [asJson(names, rows)] }];
  });

const asTheyWere = ({ tableName }: TableDefinition, names: string[]) =>
  names.map((name) => `${tableName}.${name} IS sent.${name}`).join(' AND ');

/**
 * Sets a flag on the rows that were sent. A row that has changed since is left out, because it has to be sent again.
 */
export function markingSent<Table extends TableDefinition>(
  table: Table,
  flag: Column<Table>,
  sent: readonly Partial<Row<Table>>[],
): Statement[] {
  columnsOf(table, [flag]);
  const names = Object.keys(table.columns).filter((name) => name !== flag && name in (sent[0] ?? {}));
  const sql = `UPDATE ${table.tableName} SET ${flag} = 1 FROM ${asRows(names)} AS sent WHERE ${asTheyWere(table, names)}`;
  return sent.length ? [{ sql, params: [asJson(names, sent)] }] : [];
}

export const markSent = <Table extends TableDefinition>(...marks: Parameters<typeof markingSent<Table>>) =>
  write(marks[0], () => markingSent(...marks));

/** Deletes the rows that were sent and have not changed since, for a table that has only unsent rows. */
export function deletingSent<Table extends TableDefinition>(table: Table, sent: readonly Row<Table>[]): Statement[] {
  const names = Object.keys(table.columns);
  const sql = `DELETE FROM ${table.tableName}
    WHERE EXISTS (SELECT 1 FROM ${asRows(names)} AS sent WHERE ${asTheyWere(table, names)})`;
  return [{ sql, params: [asJson(names, sent)] }];
}

/** Replaces all rows, or only those with the values of `only`. If that fails, the old rows stay. */
export const replaceTable = <Table extends TableDefinition>(
  table: Table,
  rows: object[],
  only: Partial<Row<Table>> = {},
) =>
  write(
    table,
    () => {
      const names = columnsOf(table, Object.keys(only));
      const sql = `DELETE FROM ${table.tableName}${names.length ? ` WHERE ${matches(names)}` : ''}`;
      return [{ sql, params: valuesOf(only) }, ...inserting(table, rows)];
    },
    ([, ...inserted]) => rowsOf(inserted),
  );
