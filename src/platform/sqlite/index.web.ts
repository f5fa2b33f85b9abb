import { insertAsJson } from './insertAsJson';
import { onePerName } from './onePerName';
import type { Reply, Request } from './sqlite.worker';
import { type Database, DatabaseInUseError, type InsertRows, type ReadLongText } from './types';

export * from './types';

let worker: Worker | undefined;
let lastId = 0;
const waiting = new Map<number, { resolve: (value: unknown) => void; reject: (error: Error) => void }>();

function start() {
  const started = new Worker(new URL('./sqlite.worker', window.location.href));
  started.onmessage = ({ data: { id, value, error, inUse } }: MessageEvent<Reply>) => {
    const caller = waiting.get(id);
    waiting.delete(id);
    if (error === undefined) caller?.resolve(value);
    else caller?.reject(inUse ? new DatabaseInUseError(error) : new Error(error));
  };
  // A worker that cannot start never answers, so all waiting requests fail.
  started.onerror = ({ message }) => {
    started.terminate();
    worker = undefined;
    for (const { reject } of waiting.values()) reject(new Error(`the database stopped: ${message}`));
    waiting.clear();
  };
  return started;
}

function ask<T>(request: Omit<Request, 'id'>): Promise<T> {
  worker ??= start();
  const id = ++lastId;
  const reply = new Promise<T>((resolve, reject) => {
    waiting.set(id, { resolve: resolve as (value: unknown) => void, reject });
  });
  worker.postMessage({ id, ...request } satisfies Request);
  return reply;
}

/** SQLite's own build for the browser, in a worker, with files that only this site reaches. */
export const openDatabase = onePerName(async (name) => {
  await ask({ work: 'open', name });
  const database: Database = {
    exec: (sql) => ask({ work: 'exec', name, sql }),
    all: (sql, params) => ask({ work: 'all', name, sql, params }),
    run: (sql, params) => ask({ work: 'run', name, sql, params }),
    write: (statements) => ask({ work: 'write', name, statements }),
    export: () => ask({ work: 'export', name }),
    close: () => ask({ work: 'close', name }),
  };
  return database;
});

/** Returns a Blob, which only the worker reads. */
export const longText: ReadLongText = async (response) => (await response.blob()) as unknown as string;

export const insertRows: InsertRows = (...rows) => insertAsJson('jsonb_each', 200, ...rows);
