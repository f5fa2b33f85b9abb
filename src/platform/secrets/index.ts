import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED } from 'expo-secure-store';
import type { Secrets } from './types';

export const secrets: Secrets = {
  get: (name) => getItemAsync(name),
  set: (name, value, { whileLocked } = {}) =>
    setItemAsync(name, value, { keychainAccessible: whileLocked ? AFTER_FIRST_UNLOCK : WHEN_UNLOCKED }),
  remove: (name) => deleteItemAsync(name),
};
