import { Storage } from 'expo-sqlite/kv-store';
import { uncut } from '../restarts';
import type { KeyValue } from './types';

export const keyValue: KeyValue = {
  get: (key) => uncut(() => Storage.getItem(key)),
  set: (key, value) => uncut(() => Storage.setItem(key, value)),
  remove: (key) => uncut(() => Storage.removeItem(key)),
  keys: () => uncut(() => Storage.getAllKeys()),
  clear: () => uncut(() => Storage.clear()),
};
