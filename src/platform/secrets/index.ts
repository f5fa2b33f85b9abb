import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Secrets } from './types';

export const secrets: Secrets = {
  get: (name) => getItemAsync(name),
  set: (name, value) => setItemAsync(name, value),
  remove: (name) => deleteItemAsync(name),
};
