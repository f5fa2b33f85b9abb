import type { KeyValue } from './types';

const records = new Map<string, string>();

export const keyValue: KeyValue = {
  get: async (key) => records.get(key) ?? null,
  set: async (key, value) => void records.set(key, value),
  remove: async (key) => void records.delete(key),
  keys: async () => [...records.keys()],
  clear: async () => records.clear(),
};
