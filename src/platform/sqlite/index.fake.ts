import { DatabaseSync } from 'node:sqlite';
import { onePerName } from './onePerName';
import type { Database, SqlValue } from './types';
import { withWholeNumbers } from './wholeNumbers';

export * from './types';

const files = new Map<string, DatabaseSync>();

/** Leaves every database without tables, as a test may want before it starts. */
export const eraseDatabases = () => {
  for (const file of files.values()) {
    const tables = file.prepare(
      "SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite!_%' ESCAPE '!'",
    );
    for (const { name } of tables.all()) file.exec(`DROP TABLE "${name}"`);
  }
};

/** SQLite itself, in memory; a closed database keeps its contents as a file would. */
export const openDatabase = onePerName(async (name) => {
  const file = files.get(name) ?? new DatabaseSync(':memory:');
  files.set(name, file);
  const prepared = (sql: string, params?: SqlValue[]) => {
    const statement = withWholeNumbers(sql, params);
    return [file.prepare(statement.sql), statement.params] as const;
  };
  const run = (sql: string, params?: SqlValue[]) => {
    const [statement, values] = prepared(sql, params);
    const { changes, lastInsertRowid } = statement.run(...values);
    return { rowsAffected: Number(changes), insertId: Number(lastInsertRowid) };
  };
  const database: Database = {
    exec: async (sql) => file.exec(sql),
    all: async <T extends object>(sql: string, params?: SqlValue[]) => {
      const [statement, values] = prepared(sql, params);
      return statement.all(...values) as T[];
    },
    run: async (sql, params) => run(sql, params),
    write: async (statements) => {
      file.exec('BEGIN IMMEDIATE');
      try {
        const results = statements.map(({ sql, params }) => run(sql, params));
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
