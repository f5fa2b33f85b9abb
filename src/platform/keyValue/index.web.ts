import type { KeyValue } from './types';

/** Other records of the page, such as the device's id, outlive `clear`. */
const prefix = 'store:';

export const keyValue: KeyValue = {
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
  async clear() {
    for (const name of Object.keys(localStorage)) if (name.startsWith(prefix)) localStorage.removeItem(name);
  },
};
