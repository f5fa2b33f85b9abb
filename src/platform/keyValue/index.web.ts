import type { KeyValue } from './types';

/** Marks these records, so that `clear` keeps others of the page, such as the device's id. */
const prefix = 'store:';

export const keyValue: KeyValue = {
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
  async keys() {
    const names = Object.keys(localStorage).filter((name) => name.startsWith(prefix));
    return names.map((name) => name.slice(prefix.length));
  },
  async clear() {
    for (const key of await keyValue.keys()) await keyValue.remove(key);
  },
};
