import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Secrets } from './types';

/**
 * For secrets that can be read while an iPhone is locked. They have their own keychain service, because an iPhone never
 * changes this property of an existing item.
 */
const open = { keychainAccessible: AFTER_FIRST_UNLOCK, keychainService: 'open' };

export const secrets: Secrets = {
  get: async (name) => (await getItemAsync(name, open)) ?? getItemAsync(name),
  async set(name, value, { whileLocked } = {}) {
    const [place, other] = whileLocked ? [open, {}] : [{}, open];
    await setItemAsync(name, value, place);
    await deleteItemAsync(name, other);
  },
  async remove(name) {
    for (const place of [open, {}]) await deleteItemAsync(name, place);
  },
};
