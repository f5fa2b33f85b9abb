import type { Files } from './types';

const contents = new Map<string, string>();

const contentOf = (path: string) => {
  const found = contents.get(path);
  if (found === undefined) throw new Error(`no file ${path}`);
  return found;
};

/** What tests put behind addresses, as Base64, for `keep` and `download`. */
export const fakeAddresses = new Map<string, string>();

const fetched = (address: string) => {
  const found = address.startsWith('data:') ? address.slice(address.indexOf(',') + 1) : fakeAddresses.get(address);
  if (found === undefined) throw new Error(`nothing at ${address}`);
  return found;
};

export const files: Files = {
  write: async (path, base64) => void contents.set(path, base64),
  read: async (path) => contentOf(path),
  copy: async (from, to) => void contents.set(to, contentOf(from)),
  remove: async (path) => {
    for (const known of contents.keys()) if (known === path || known.startsWith(`${path}/`)) contents.delete(known);
  },
  exists: async (path) => contents.has(path),
  list: async (folder) => {
    const inside = [...contents.keys()].filter((path) => path.startsWith(`${folder}/`));
    return inside.map((path) => path.slice(folder.length + 1)).filter((name) => !name.includes('/'));
  },
  size: async (path) => Buffer.from(contentOf(path), 'base64').length,
  url: async (path) => `file:///${path}`,
  keep: async (address, path) => void contents.set(path, fetched(address)),
  download: async (address, path) => void contents.set(path, fetched(address)),
};
