import { DatabaseSync } from 'node:sqlite';

/** Records of one kind by key. */
export interface Records<Value> {
  get: (key: string | number) => Value | undefined;
  put: (key: string | number, value: Value) => void;
  remove: (key: string | number) => void;
  all: () => Value[];
}

export type State = ReturnType<typeof openState>;

/** What the server keeps; in memory unless a file is named. */
export function openState(file = ':memory:') {
  const db = new DatabaseSync(file);
  db.exec(`
    PRAGMA journal_mode = WAL;
    PRAGMA synchronous = OFF;
    CREATE TABLE IF NOT EXISTS records (kind TEXT, key TEXT, value TEXT, PRIMARY KEY (kind, key));
  `);
  const get = db.prepare('SELECT value FROM records WHERE kind = ? AND key = ?');
  const put = db.prepare('INSERT OR REPLACE INTO records VALUES (?, ?, ?)');
  const remove = db.prepare('DELETE FROM records WHERE kind = ? AND key = ?');
  const all = db.prepare('SELECT value FROM records WHERE kind = ? ORDER BY rowid');

  return {
    records: <Value>(kind: string): Records<Value> => ({
      get: (key) => {
        const row = get.get(kind, String(key));
        return row && JSON.parse(String(row.value));
      },
      put: (key, value) => void put.run(kind, String(key), JSON.stringify(value)),
      remove: (key) => void remove.run(kind, String(key)),
      all: () => all.all(kind).map((row) => JSON.parse(String(row.value))),
    }),
    close: () => db.close(),
  };
}
