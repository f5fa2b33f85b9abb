import type { Statement } from './types';

/**
 * Returns statements that insert many rows. Each gets hundreds of rows as one JSON text, which takes far fewer calls to
 * the phone or the worker than one parameter for each value. A member that a row lacks becomes NULL.
 */
export function insertAsJson(
  reader: 'json_each' | 'jsonb_each',
  rowsAtOnce: number,
  table: string,
  columns: string[],
  rows: object[],
): Statement[] {
  const values = columns.map((_, index) => `value->>${index}`);
  const sql = `INSERT INTO ${table}(${columns.join(',')}) SELECT ${values.join(',')} FROM ${reader}(?)`;
  const statements: Statement[] = [];
  for (let start = 0; start < rows.length; start += rowsAtOnce) {
    const some = rows.slice(start, start + rowsAtOnce) as Record<string, unknown>[];
    statements.push({ sql, params: [JSON.stringify(some.map((row) => columns.map((column) => row[column])))] });
  }
  return statements;
}
