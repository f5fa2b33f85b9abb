import './importMeta.worker';
import startSqlite, { type Database, type SAHPoolUtil, type Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import wasm from '@sqlite.org/sqlite-wasm/sqlite3.wasm';
import type { SqlValue, Statement, StatementResult } from './types';

export interface Request {
  id: number;
  name: string;
  work: keyof typeof works;
  sql?: string;
  params?: SqlValue[];
  statements?: Statement[];
}

export interface Reply {
  id: number;
  value?: unknown;
  error?: string;
  /** Another tab holds the files. */
  inUse?: boolean;
}

class InUse extends Error {}

const sqlite: Promise<Sqlite3Static> = (startSqlite as (options: object) => Promise<Sqlite3Static>)({
  locateFile: () => new URL(typeof wasm === 'string' ? wasm : wasm.uri, self.location.origin).href,
});

/**
 * Locks the database files for this tab until it is closed. A page that was left during a long statement needs 2 s to
 * release them.
 */
const ownFiles = () =>
  new Promise<void>((resolve, reject) => {
    const owned = () => {
      resolve();
      return new Promise(() => undefined);
    };
    const signal = AbortSignal.timeout(3000);
    navigator.locks.request('sqlite', { signal }, owned).catch(() => reject(new InUse('another tab holds the files')));
  });

async function takeFiles(): Promise<SAHPoolUtil> {
  const { installOpfsSAHPoolVfs } = await sqlite;
  await ownFiles();
  // Without `preserveOnInitFailure` a failed start deletes every database.
  return installOpfsSAHPoolVfs({ initialCapacity: 12, preserveOnInitFailure: true });
}

let files: Promise<SAHPoolUtil> | undefined;
const open = new Map<string, Database>();

function opened(name: string) {
  const database = open.get(name);
  if (!database) throw new Error(`the database ${name} is closed`);
  return database;
}

declare class FileReaderSync {
  readAsText(file: Blob): string;
}

/** The page passes long texts as Blobs. */
const read = (value: SqlValue | Blob) => (value instanceof Blob ? new FileReaderSync().readAsText(value) : value);

function run(database: Database, { sql, params }: Statement): StatementResult {
  database.exec({ sql, bind: params?.map(read) });
  return { rowsAffected: database.changes(), insertId: Number(database.selectValue('SELECT last_insert_rowid()')) };
}

const works = {
  async open({ name }: Request) {
    files ??= takeFiles();
    const pool = await files.catch((error) => {
      if (error instanceof InUse) files = undefined;
      throw error;
    });
    // Each database needs a second file for its journal.
    await pool.reserveMinimumCapacity(pool.getFileCount() + 4);
    const database = new pool.OpfsSAHPoolDb(`/${name}`);
    // A browser writes a large database page as fast as a small one, so 50,000 rows take a quarter of the time.
    database.exec('PRAGMA page_size = 32768; PRAGMA cache_size = -32000; PRAGMA locking_mode = EXCLUSIVE');
    open.set(name, database);
  },
  exec({ name, sql = '' }: Request) {
    opened(name).exec(sql);
  },
  all({ name, sql = '', params }: Request) {
    return opened(name).exec({ sql, bind: params, rowMode: 'object', returnValue: 'resultRows' });
  },
  run({ name, sql = '', params }: Request) {
    return run(opened(name), { sql, params });
  },
  write({ name, statements = [] }: Request) {
    const database = opened(name);
    return database.transaction('IMMEDIATE', () => statements.map((statement) => run(database, statement)));
  },
  async export({ name }: Request) {
    return (await sqlite).capi.sqlite3_js_db_export(opened(name));
  },
  close({ name }: Request) {
    opened(name).close();
    open.delete(name);
  },
};

self.onmessage = async ({ data }: MessageEvent<Request>) => {
  const answer = (reply: Omit<Reply, 'id'>) => self.postMessage({ id: data.id, ...reply });
  try {
    answer({ value: await works[data.work](data) });
  } catch (error) {
    answer({ error: error instanceof Error ? error.message : String(error), inUse: error instanceof InUse });
  }
};
