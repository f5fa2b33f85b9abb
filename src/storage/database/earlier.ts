// How earlier screens read and wrote tables. The members of a record decide which columns are written.
import type { Database, SqlValue, Statement } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';
import * as tables from '../tables';
import { type Answer, answer } from './answer';
import { check } from './checks';
import { Store } from './employeeFile';
import { addColumn } from './schema';
import { QueryStringSql } from './statements';

/**
 * Quotes a name from a record or a caller, so that SQL text can use it only as a name. SQLite refuses one that the
 * table or the database does not have.
 */
const identifier = (name: string) => `\`${name.replaceAll('`', '``')}\``;

/** Members by name; a value that is no number is kept and compared as its text. */
type Members = Record<string, unknown>;

export const lCFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

const textual = (value: unknown): SqlValue => (typeof value === 'number' ? value : String(value));

/** Null and undefined are saved as the text "null", which readers know. The text "undefined" would reach the user. */
const written = (value: unknown) => textual(value ?? null);

const equals = (members: Members) => Object.keys(members).map((name) => `${identifier(name)} = ?`);

function where(conditions?: Members): Required<Statement> {
  if (!conditions) return { sql: '', params: [] };
  return { sql: ` WHERE ${equals(conditions).join(' AND ')}`, params: Object.values(conditions).map(textual) };
}

/** Inserts all records or none. Members that are not columns are left out, and "ShopId" is saved as shopId. */
export const InsertItems = (database: Database, tableName: string, items: Members[]) =>
  answer(async () => {
    check.tableName(tableName);
    check.items(items);
    const info = await database.all<{ name: string }>('SELECT name FROM pragma_table_info(?)', [tableName]);
    if (!info.length) throw new Error(`no such table: ${tableName}`);
    const columns = new Map(info.map(({ name }) => [lCFirst(name), identifier(name)]));
    const insert = (item: Members): Statement => {
      const members = Object.entries(item).filter(([name]) => columns.has(lCFirst(name)));
      const names = members.map(([name]) => columns.get(lCFirst(name)));
      return {
        sql: `INSERT INTO ${identifier(tableName)}(${names.join(',')}) VALUES(${names.map(() => '?').join(',')})`,
        params: members.map(([, value]) => written(value)),
      };
    };
    return database.write(items.map(insert));
  });

/** Sets members on the rows that fulfil every condition; on all rows without conditions. */
export const UpdateItem = (database: Database, tableName: string, item: Members, conditions?: Members) =>
  answer(() => {
    check.tableName(tableName);
    check.item(item);
    const { sql, params } = where(conditions);
    return database.run(`UPDATE ${identifier(tableName)} SET ${equals(item).join(' , ')}${sql}`, [
      ...Object.values(item).map(written),
      ...params,
    ]);
  });

/** Deletes the rows that fulfil every condition; all rows without conditions. */
export const DeleteItem = (database: Database, tableName: string, conditions?: Members) =>
  answer(() => {
    check.tableName(tableName);
    const { sql, params } = where(conditions);
    return database.run(`DELETE FROM ${identifier(tableName)}${sql}`, params);
  });

/** `columns` and `clause` are SQL text, so they must not contain entries of the user. */
export const SelectItemsClause = <Row extends object = Record<string, SqlValue>>(
  database: Database,
  tableName: string,
  columns: '*' | string[],
  conditions?: Members,
  clause = '',
): Promise<Answer<Row[]>> =>
  answer(() => {
    check.tableName(tableName);
    check.columns(columns);
    const { sql, params } = where(conditions);
    const what = columns === '*' ? columns : columns.join(' , ');
    return database.all<Row>(`SELECT ${what} FROM ${identifier(tableName)}${sql} ${clause}`, params);
  });

export const SelectItems = <Row extends object = Record<string, SqlValue>>(
  database: Database,
  tableName: string,
  columns: '*' | string[],
  conditions?: Members,
) => SelectItemsClause<Row>(database, tableName, columns, conditions);

export const Selects = async <Row extends object = Record<string, SqlValue>>(
  tableName: string,
  columns: '*' | string[],
  conditions?: Members,
) => SelectItems<Row>(await Store(), tableName, columns, conditions);

export const DropTable = (database: Database, tableName: string) =>
  answer(() => database.run(`DROP TABLE ${identifier(tableName)};`));

/** Adds a column of the definition to a table that exists and lacks it. */
export async function AddColum({ tableName, columns }: TableDefinition, columnName: string): Promise<void> {
  const type = Object.hasOwn(columns, columnName) && columns[columnName];
  const { res = [] } = await QueryStringSql<{ name: string }>('SELECT name FROM pragma_table_info(?)', [tableName]);
  if (!type || !res.length || res.some(({ name }) => name === columnName)) return;
  await QueryStringSql(addColumn(tableName, columnName, type));
}

/** Runs one statement in a transaction; 1 when it succeeded, else 0. */
export async function exeSqlNoQuery(database: Database, sql: string, values?: SqlValue[]): Promise<0 | 1> {
  const { err } = await answer(() => database.write([{ sql, params: values }]));
  return err ? 0 : 1;
}

/** Turns "@name" parameters into placeholders: `QueryStringSql(...replaceQueryString(…))`. Empty and 0 become NULL. */
export function replaceQueryString(
  sql: string,
  record: Record<string, SqlValue | undefined>,
  names: string[],
): [sql: string, values: SqlValue[]] {
  const values: SqlValue[] = [];
  const text = sql.replace(/@(\w+)/g, (parameter, name: string) => {
    if (!names.includes(name)) return parameter;
    values.push(record[name] || null);
    return '?';
  });
  return [text, values];
}

/** Adds a column of our definitions to one of our tables when it lacks it. */
export async function isExistAddColum(tableName: string, columnName: string) {
  const table = Object.values(tables).find((one) => one.tableName.toLowerCase() === tableName.toLowerCase());
  if (table) await AddColum(table, columnName);
}
