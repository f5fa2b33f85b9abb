import { carriedBy, placeOf } from './paths';
import type { Files } from './types';

const contents = new Map<string, string>();

function keyOf(path: string) {
  const { cached, names } = placeOf(path);
  return [cached ? 'cache' : 'documents', ...names].join('/');
}

function contentOf(path: string) {
  const found = contents.get(keyOf(path));
  if (found === undefined) throw new Error(`no file ${path}`);
  return found;
}

/**
 * The contents, as Base64, of the addresses that `readPicked`, `keep` and `download` can read. Tests and other fakes
 * fill it.
 */
export const fakeAddresses = new Map<string, string>();

function fetched(address: string) {
  const found = carriedBy(address) ?? fakeAddresses.get(address);
  if (found === undefined) throw new Error(`nothing at ${address}`);
  return found;
}

export const files: Files = {
  write: async (path, base64) => void contents.set(keyOf(path), base64),
  read: async (path) => contentOf(path),
  copy: async (from, to) => void contents.set(keyOf(to), contentOf(from)),
  remove: async (path) => void contents.delete(keyOf(path)),
  exists: async (path) => contents.has(keyOf(path)),
  async list(folder) {
    const start = `${keyOf(folder)}/`;
    const inside = [...contents.keys()].filter((key) => key.startsWith(start)).map((key) => key.slice(start.length));
    return inside.filter((name) => !name.includes('/'));
  },
  size: async (path) => Buffer.from(contents.get(keyOf(path)) ?? '', 'base64').length,
  url: async (path) => `file:///${keyOf(path)}`,
  readPicked: async (address) => fetched(address),
  keep: async (address, path) => void contents.set(keyOf(path), fetched(address)),
  download: async (address, path) => void contents.set(keyOf(path), fetched(address)),
};
