import { insertRows, type SqlValue, type StatementResult } from '@/platform/sqlite';
import type { TableDefinition } from '../tables';
import { answer } from './answer';
import { check } from './checks';
import { Store } from './employeeFile';

export interface Failure {
  err: Error;
}

/** Returns the statements that insert records. Members without a column are left out, and missing ones become NULL. */
export function inserting(table: TableDefinition, records: object[]) {
  check.definition(table);
  check.items(records);
  return insertRows(table.tableName, Object.keys(table.columns), records);
}

export const rowsOf = (results: StatementResult[]) => results.reduce((sum, { rowsAffected }) => sum + rowsAffected, 0);

/** Inserts all records or none. Returns the number of inserted rows. */
export async function Insert(table: TableDefinition, records: object[]): Promise<number | Failure> {
  const database = await Store();
  const { res, err } = await answer(async () => rowsOf(await database.write(inserting(table, records))));
  if (!err) return res;
  console.log(`Error InsertItems: ${table?.tableName}: ${err.message}`);
  return { err };
}

/** Overwrites all columns of the rows with the records' keys. A record that fails is left out and not counted. */
export async function Update(
  table: TableDefinition,
  records: object[],
  primaryKey: string,
): Promise<{ rowsAffected: number } | Failure> {
  const database = await Store();
  const { res, err } = await answer(async () => {
    check.definition(table);
    check.items(records);
    check.primaryKey(primaryKey);
    const columns = Object.keys(table.columns);
    if (!columns.includes(primaryKey)) throw new Error(`no such column: ${primaryKey}`);
    const sql = `UPDATE ${table.tableName} SET ${columns.map((name) => `${name} = ?`).join(', ')} WHERE ${primaryKey} = ?`;
    let rowsAffected = 0;
    for (const record of records as Record<string, SqlValue | undefined>[]) {
      const params = [...columns, primaryKey].map((name) => record[name] ?? null);
      const { res: changed, err } = await answer(() => database.run(sql, params));
      if (err) console.log(`Update ${table.tableName}: ${err.message}`);
      rowsAffected += changed?.rowsAffected ?? 0;
    }
    return { rowsAffected };
  });
  return err ? { err } : res;
}

export async function DeleteAll(table: TableDefinition) {
  const database = await Store();
  return answer(() => {
    check.definition(table);
    return database.run(`DELETE FROM ${table.tableName};`);
  });
}
