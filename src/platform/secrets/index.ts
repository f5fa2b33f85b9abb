import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Secrets } from './types';

export const secrets: Secrets = {
  get: (name) => getItemAsync(name),
  async set(name, value, { whileLocked } = {}) {
    if (!whileLocked) return setItemAsync(name, value);
    // An iPhone leaves a secret that exists as open or closed as it was.
    await deleteItemAsync(name);
    await setItemAsync(name, value, { keychainAccessible: AFTER_FIRST_UNLOCK });
  },
  remove: (name) => deleteItemAsync(name),
};
