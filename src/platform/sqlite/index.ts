import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import { uncutInTurn } from '../restarts';
import { insertAsJson } from './insertAsJson';
import { onePerName } from './onePerName';
import type { Database, InsertRows, ReadLongText, StatementResult } from './types';
import { withWholeNumbers } from './wholeNumbers';

export * from './types';

// The system's own folder for databases instead of the default one of expo-sqlite.
const folder = String(defaultDatabaseDirectory)
  .replace(/files\/SQLite$/, 'databases')
  .replace(/Documents\/SQLite$/, 'Library/LocalDatabase');

async function connect(name: string, lock = 'NORMAL') {
  const file = await openDatabaseAsync(name, {}, folder);
  try {
    // After a restart, a phone may still be closing the previous connection, which locks the file for a moment.
    await file.execAsync(`PRAGMA busy_timeout = 5000; PRAGMA locking_mode = ${lock}; PRAGMA journal_mode = WAL`);
    // Deleted temporary tables give back their memory. Otherwise the connection would keep the size of a download.
    await file.execAsync('PRAGMA temp.auto_vacuum = FULL');
    return file;
  } catch (error) {
    // The next attempt starts with a new connection.
    await file.closeAsync();
    throw error;
  }
}

export const openDatabase = onePerName(async (name) => {
  // A full phone has no space for the file through which connections share a database. An exclusive one needs no such
  // file, so that the user at least sees stores, menus and entries.
  const file = await connect(name).catch(() => connect(name, 'EXCLUSIVE'));

  const inTurn = uncutInTurn();

  const run: Database['run'] = async (sql, params) => {
    const statement = withWholeNumbers(sql, params);
    const { changes, lastInsertRowId } = await file.runAsync(statement.sql, statement.params);
    return { rowsAffected: changes, insertId: lastInsertRowId };
  };

  const database: Database = {
    exec: (sql) => inTurn(() => file.execAsync(sql)),
    all: <T extends object>(sql: string, params?: Parameters<Database['all']>[1]) => {
      const statement = withWholeNumbers(sql, params);
      return inTurn(() => file.getAllAsync<T>(statement.sql, statement.params));
    },
    run: (sql, params) => inTurn(() => run(sql, params)),
    write: (statements) =>
      inTurn(async () => {
        await file.execAsync('BEGIN IMMEDIATE');
        try {
          const results: StatementResult[] = [];
          for (const { sql, params } of statements) results.push(await run(sql, params));
          await file.execAsync('COMMIT');
          return results;
        } catch (error) {
          // If SQLite has already rolled back by itself, ROLLBACK fails. That must not hide the first error.
          await file.execAsync('ROLLBACK').catch(() => undefined);
          throw error;
        }
      }),
    export: () => inTurn(() => file.serializeAsync()),
    close: () => inTurn(() => file.closeAsync()),
  };
  return database;
});

export const longText: ReadLongText = (response) => response.text();

export const insertRows: InsertRows = (...rows) => insertAsJson('json_each', 1000, ...rows);
