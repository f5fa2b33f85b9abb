import { createHash } from 'node:crypto';
import { DatabaseSync } from 'node:sqlite';

/** Records of one kind, by key, in the order in which the keys came. */
export interface Records<Value> {
  get: (key: string | number) => Value | undefined;
  put: (key: string | number, value: Value) => void;
  /** Saves a new record under the next number and returns that number. */
  add: (make: (id: number) => Value) => number;
  remove: (key: string | number) => void;
  all: () => Value[];
}

/** A received request with its reply. */
export interface Received {
  method: string;
  path: string;
  /** Without the session token and passwords. */
  headers: Record<string, string>;
  /** The decoded body, with the length of a file instead of its contents. */
  body: unknown;
  time: string;
  status: number;
  /** The reply, or its length when it is long. */
  answer: unknown;
}

export interface StoredFile {
  /** The address under which the server shows it, such as "uploaded/20270101/a.jpg". */
  path: string;
  length: number;
  /** SHA-256, as hexadecimal text. */
  hash: string;
  /** How often it arrived. */
  times: number;
  /** When it arrived last. */
  time: string;
}

export type State = ReturnType<typeof openState>;

/** Opens the server's database. By default, it is in memory. */
export function openState(file = ':memory:') {
  const db = new DatabaseSync(file);
  db.exec(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = OFF;
    CREATE TABLE IF NOT EXISTS records (kind TEXT, key TEXT, value TEXT, PRIMARY KEY (kind, key));
    CREATE TABLE IF NOT EXISTS received (id INTEGER PRIMARY KEY, path TEXT, entry TEXT);
    CREATE TABLE IF NOT EXISTS files (path TEXT PRIMARY KEY, length INTEGER, hash TEXT, times INTEGER, time TEXT, bytes BLOB);
    DELETE FROM received WHERE id <= (SELECT MAX(id) FROM received) - 1000;
  `);
  const statements = {
    get: db.prepare('SELECT value FROM records WHERE kind = ? AND key = ?'),
    put: db.prepare(
      'INSERT INTO records VALUES (?, ?, ?) ON CONFLICT (kind, key) DO UPDATE SET value = excluded.value',
    ),
    last: db.prepare('SELECT MAX(CAST(key AS INTEGER)) AS last FROM records WHERE kind = ?'),
    remove: db.prepare('DELETE FROM records WHERE kind = ? AND key = ?'),
    all: db.prepare('SELECT value FROM records WHERE kind = ? ORDER BY rowid'),
    log: db.prepare('INSERT INTO received (path, entry) VALUES (?, ?)'),
    received: db.prepare('SELECT entry FROM received WHERE substr(path, 1, length(?1)) = ?1 ORDER BY id'),
    addFile: db.prepare(`INSERT INTO files VALUES (?, ?, ?, 1, ?, ?) ON CONFLICT (path) DO UPDATE SET
      length = excluded.length, hash = excluded.hash, times = times + 1, time = excluded.time, bytes = excluded.bytes`),
    file: db.prepare('SELECT bytes FROM files WHERE path = ?'),
    files: db.prepare('SELECT path, length, hash, times, time FROM files ORDER BY rowid'),
  };
  const parsed = (row: Record<string, unknown> | undefined, column: string) => row && JSON.parse(String(row[column]));

  return {
    records<Value>(kind: string): Records<Value> {
      const put = (key: string | number, value: Value) => {
        statements.put.run(kind, String(key), JSON.stringify(value));
      };
      return {
        get: (key) => parsed(statements.get.get(kind, String(key)), 'value'),
        put,
        add(make) {
          const id = Number(statements.last.get(kind)?.last ?? 0) + 1;
          put(id, make(id));
          return id;
        },
        remove: (key) => void statements.remove.run(kind, String(key)),
        all: () => statements.all.all(kind).map((row) => parsed(row, 'value')),
      };
    },
    log: (entry: Received) => void statements.log.run(entry.path, JSON.stringify(entry)),
    /** The requests whose path begins with a text. */
    received: (path = ''): Received[] => statements.received.all(path).map((row) => parsed(row, 'entry')),
    addFile(path: string, bytes: Buffer) {
      const hash = createHash('sha256').update(bytes).digest('hex');
      statements.addFile.run(path, bytes.length, hash, new Date().toISOString(), bytes);
    },
    file: (path: string) => statements.file.get(path)?.bytes as Uint8Array | undefined,
    files: () => statements.files.all() as unknown as StoredFile[],
    close: () => db.close(),
  };
}
