import { Storage } from 'expo-sqlite/kv-store';
import { uncut } from '../restarts';
import type { KeyValue } from './types';

let last: Promise<unknown> = Promise.resolve();

/** Runs one piece of work at a time in the order of the calls, which the phone itself does not keep. */
const inTurn = <T>(work: () => Promise<T>): Promise<T> =>
  uncut(() => {
    const turn = last.then(work);
    last = turn.catch(() => undefined);
    return turn;
  });

export const keyValue: KeyValue = {
  get: (key) => inTurn(() => Storage.getItem(key)),
  set: (key, value) => inTurn(() => Storage.setItem(key, value)),
  remove: (key) => inTurn(() => Storage.removeItem(key)),
  keys: () => inTurn(() => Storage.getAllKeys()),
  clear: () => inTurn(() => Storage.clear()),
};
