import type { Secrets } from './types';

const records = new Map<string, string>();

export const secrets: Secrets = {
  get: async (name) => records.get(name) ?? null,
  set: async (name, value) => void records.set(name, value),
  remove: async (name) => void records.delete(name),
};
