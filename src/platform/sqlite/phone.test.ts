// Tests the phone's variant with a stand-in for its native module, which answers late and in any order.

import { openDatabase } from '.';
import { sqliteCases } from './conformance';

jest.mock('.', () => jest.requireActual('./index.ts'));
jest.mock('expo-sqlite', () => {
  const { DatabaseSync } = jest.requireActual<typeof import('node:sqlite')>('node:sqlite');
  const files = new Map<string, InstanceType<typeof DatabaseSync>>();
  const open = new Set<string>();
  /** How many connections fail. */
  const failures = new Map([['broken.db', 2]]);
  const late = () => new Promise((resolve) => setTimeout(resolve, Math.random() * 3));
  return {
    defaultDatabaseDirectory: '/data/user/0/app/files/SQLite',
    async openDatabaseAsync(name: string, _: object, folder: string) {
      if (folder !== '/data/user/0/app/databases') throw new Error(`unexpected folder ${folder}`);
      await late();
      if (open.has(name)) throw new Error('the earlier connection is still open');
      open.add(name);
      const file = files.get(name) ?? new DatabaseSync(':memory:');
      files.set(name, file);
      const left = failures.get(name) ?? 0;
      failures.set(name, left - 1);
      return {
        async execAsync(sql: string) {
          await late();
          if (left > 0 || (name === 'full.db' && sql.includes('locking_mode = NORMAL')))
            throw new Error('disk I/O error');
          file.exec(sql);
        },
        getAllAsync: (sql: string, params: string[]) => late().then(() => file.prepare(sql).all(...params)),
        async runAsync(sql: string, params: string[]) {
          await late();
          const { changes, lastInsertRowid } = file.prepare(sql).run(...params);
          return { changes: Number(changes), lastInsertRowId: Number(lastInsertRowid) };
        },
        serializeAsync: () => late().then(() => file.serialize()),
        closeAsync: () => late().then(() => open.delete(name)),
      };
    },
  };
});

test.each(Object.entries(sqliteCases))('%s', (_, run) => run());

test('after a failure, a database is opened with a new connection', async () => {
  await expect(openDatabase('broken.db')).rejects.toThrow('I/O');
  expect(await (await openDatabase('broken.db')).all('SELECT 1 AS one')).toEqual([{ one: 1 }]);
});

test('a database can be read on a full phone, which has no space to share it between connections', async () => {
  expect(await (await openDatabase('full.db')).all('SELECT 1 AS one')).toEqual([{ one: 1 }]);
});
