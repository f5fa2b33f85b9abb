import { Storage } from 'expo-sqlite/kv-store';
import { uncutInTurn } from '../restarts';
import type { KeyValue } from './types';

const inTurn = uncutInTurn();

export const keyValue: KeyValue = {
  get: (key) => inTurn(() => Storage.getItem(key)),
  set: (key, value) => inTurn(() => Storage.setItem(key, value)),
  remove: (key) => inTurn(() => Storage.removeItem(key)),
  keys: () => inTurn(() => Storage.getAllKeys()),
  clear: () => inTurn(() => Storage.clear()),
};
