// The browser's private file system.
import { carriedBy, placeOf } from './paths';
import type { Files } from './types';

async function folderAt(cached: boolean, names: string[], create: boolean) {
  let folder = await navigator.storage.getDirectory();
  for (const name of [cached ? 'cache' : 'documents', ...names]) {
    folder = await folder.getDirectoryHandle(name, { create });
  }
  return folder;
}

async function folderOf(path: string, create: boolean) {
  const { cached, names } = placeOf(path);
  const name = names.pop() ?? '';
  return { folder: await folderAt(cached, names, create), name };
}

async function contentOf(path: string) {
  const { folder, name } = await folderOf(path, false);
  return (await folder.getFileHandle(name)).getFile();
}

/** The file has its new content when all of it is written, and keeps the old one until then. */
async function put(path: string, content: Blob | BufferSource) {
  const { folder, name } = await folderOf(path, true);
  const target = await (await folder.getFileHandle(name, { create: true })).createWritable();
  await target.write(content);
  await target.close();
  forget(path);
}

const shown = new Map<string, string>();

function forget(path: string) {
  URL.revokeObjectURL(shown.get(path) ?? '');
  shown.delete(path);
}

/** Makes an error handler that returns `none` for a missing file and throws any other error again. */
const unlessMissing = <T>(none: T) => {
  return (error: Error) => {
    if (error.name === 'NotFoundError') return none;
    throw error;
  };
};

async function fetched(address: string, headers?: Record<string, string>) {
  const response = await fetch(address, { headers });
  if (!response.ok) throw new Error(`download failed: ${response.status}`);
  return response.blob();
}

const asBase64 = async (content: Blob) => new Uint8Array(await content.arrayBuffer()).toBase64();

export const files: Files = {
  write: (path, base64) => put(path, Uint8Array.fromBase64(base64)),
  read: async (path) => asBase64(await contentOf(path)),
  copy: async (from, to) => put(to, await contentOf(from)),
  async remove(path) {
    forget(path);
    await folderOf(path, false)
      .then(({ folder, name }) => folder.removeEntry(name))
      .catch(unlessMissing(undefined));
  },
  exists: (path) => contentOf(path).then(() => true, unlessMissing(false)),
  async list(path) {
    const { cached, names } = placeOf(path);
    const folder = await folderAt(cached, names, false).catch(unlessMissing(null));
    const entries = folder ? await Array.fromAsync(folder.values()) : [];
    return entries.filter((entry) => entry.kind === 'file').map((entry) => entry.name);
  },
  size: (path) => contentOf(path).then((file) => file.size, unlessMissing(0)),
  async url(path) {
    const known = shown.get(path);
    if (known) return known;
    const url = URL.createObjectURL(await contentOf(path));
    shown.set(path, url);
    return url;
  },
  readPicked: async (address) => asBase64(await fetched(address)),
  async keep(address, path) {
    const base64 = carriedBy(address);
    // Fetching a data address would take 30 times as long.
    return base64 === undefined ? put(path, await fetched(address)) : files.write(path, base64);
  },
  download: async (address, path, headers) => put(path, await fetched(address, headers)),
};
