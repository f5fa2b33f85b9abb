import { DatabaseSync, type StatementSync } from 'node:sqlite';
import { onePerName } from './onePerName';
import type { Database, InsertRows, ReadLongText, SqlValue, Statement } from './types';

export * from './types';

const files = new Map<string, DatabaseSync>();

/** Deletes the tables of all databases, so that a test can start without data. */
export const eraseDatabases = () => {
  for (const file of files.values()) {
    const tables = file.prepare(
      "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite!_%' ESCAPE '!'",
    );
    for (const { name } of tables.all()) file.exec(`DROP TABLE "${name}"`);
    file.exec('PRAGMA user_version = 0');
  }
};

// Looking up a global is slow in Jest, which matters with a million values.
const { isSafeInteger } = Number;
const whole = BigInt;

/** Makes whole numbers a BigInt. Node binds a plain number as a float, which a text column would save as "5.0". */
const bound = (value: unknown) => {
  if (isSafeInteger(value)) return whole(value as number);
  if (typeof value === 'boolean') return value ? 1n : 0n;
  return typeof value === 'object' && value ? JSON.stringify(value) : (value ?? null);
};

/** SQLite itself, in memory; a closed database keeps its contents as a file would. */
export const openDatabase = onePerName(async (name) => {
  const file = files.get(name) ?? new DatabaseSync(':memory:');
  files.set(name, file);

  let last: { sql: string; statement: StatementSync } | undefined;
  const prepared = (sql: string) => {
    if (last?.sql !== sql) last = { sql, statement: file.prepare(sql) };
    return last.statement;
  };
  const run = ({ sql, params = [] }: Statement) => {
    const { changes, lastInsertRowid } = prepared(sql).run(...(params.map(bound) as SqlValue[]));
    return { rowsAffected: Number(changes), insertId: Number(lastInsertRowid) };
  };

  const database: Database = {
    exec: async (sql) => file.exec(sql),
    all: async <T extends object>(sql: string, params: SqlValue[] = []) =>
      prepared(sql).all(...(params.map(bound) as SqlValue[])) as T[],
    run: async (sql, params) => run({ sql, params }),
    write: async (statements) => {
      file.exec('BEGIN IMMEDIATE');
      try {
        const results = statements.map(run);
        file.exec('COMMIT');
        return results;
      } catch (error) {
        if (file.isTransaction) file.exec('ROLLBACK');
        throw error;
      }
    },
    export: async () => file.serialize(),
    close: async () => undefined,
  };
  return database;
});

export const longText: ReadLongText = (response) => response.text();

export const insertRows: InsertRows = (table, columns, rows) => {
  const oneRow = `(${columns.map(() => '?')})`;
  const statements: Statement[] = [];
  for (let start = 0; start < rows.length; start += 30) {
    const some = rows.slice(start, start + 30) as Record<string, SqlValue>[];
    const params: SqlValue[] = [];
    for (const row of some) for (const column of columns) params.push(row[column] ?? null);
    statements.push({ sql: `INSERT INTO ${table}(${columns}) VALUES ${some.map(() => oneRow)}`, params });
  }
  return statements;
};
