import type { Database } from '@/platform/sqlite';
import { query, Store } from '../database';

/** An operation that a screen calls at every keystroke, and the column in which its value ends. */
export type Keystrokes = [name: string, type: (value: number) => Promise<unknown>, column: `${string}.${string}`];

/**
 * For tests: delays each statement by a random time, as on a busy phone, but keeps their order. Returns the function
 * that ends this.
 */
export async function slowDown(): Promise<() => void> {
  const database = await Store();
  const { all, run, write } = database;
  let last: Promise<unknown> = Promise.resolve();
  const slow = <Work extends (...args: never[]) => Promise<unknown>>(work: Work) =>
    ((...args: Parameters<Work>) => {
      const turn = last.then(() => new Promise((go) => setTimeout(go, Math.random() * 3))).then(() => work(...args));
      last = turn.catch(() => undefined);
      return turn;
    }) as Work;
  Object.assign(database, { all: slow(all), run: slow(run), write: slow(write) } satisfies Partial<Database>);
  return () => Object.assign(database, { all, run, write });
}

/** For tests: types 0 to 19 without waiting, and returns the column's value in each row. It should be a single "19". */
export async function typeFast([, type, column]: Keystrokes): Promise<string[]> {
  const atOnce = await slowDown();
  await Promise.all(Array.from({ length: 20 }, (_, value) => type(value)));
  atOnce();
  const [table] = column.split('.');
  return (await query<{ value: unknown }>(`SELECT ${column} AS value FROM ${table}`)).map(({ value }) => String(value));
}
