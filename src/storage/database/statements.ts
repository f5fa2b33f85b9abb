import type { Database, SqlValue } from '@/platform/sqlite';
import { type Answer, answer } from './answer';
import { Store } from './employeeFile';

/** Runs one statement on an open database; the rows it gives are empty for a change. */
export const exeSql = <Row extends object = Record<string, SqlValue>>(
  database: Database,
  sql: string,
  values?: SqlValue[],
): Promise<Answer<Row[]>> => answer(() => database.all<Row>(sql, values));

/** Runs one statement on the signed-in employee's database. */
export async function QueryStringSql<Row extends object = Record<string, SqlValue>>(
  sql: string,
  values?: SqlValue[],
): Promise<Answer<Row[]>> {
  const result = await exeSql<Row>(await Store(), sql, values);
  if (result.err) console.log(`${result.err.message}: ${sql}`);
  return result;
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
