import type { Database, SqlValue } from '@/platform/sqlite';
import { type Answer, answer } from './answer';
import { Store } from './employeeFile';

/** Runs one statement on an open database and returns its rows; a change has none. */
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
