import { Directory, File, Paths } from 'expo-file-system';
import { carriedBy, placeOf } from './paths';
import type { Files } from './types';

const rootOf = (cached: boolean) => (cached ? Paths.cache : Paths.document);

function fileAt(path: string) {
  const { cached, names } = placeOf(path);
  return new File(rootOf(cached), ...names);
}

/** Returns the file, and creates its folder if there is none. */
function newFileAt(path: string) {
  const file = fileAt(path);
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

export const files: Files = {
  // The phone throws at once for a name that cannot be a file. `async` turns that into a rejected promise.
  write: async (path, base64) => newFileAt(path).write(base64, { encoding: 'base64' }),
  read: async (path) => fileAt(path).base64(),
  copy: async (from, to) => fileAt(from).copy(newFileAt(to), { overwrite: true }),
  async remove(path) {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },
  exists: async (path) => fileAt(path).exists,
  async list(folder) {
    const { cached, names } = placeOf(folder);
    const directory = new Directory(rootOf(cached), ...names);
    if (!directory.exists) return [];
    return directory
      .list()
      .filter((entry) => entry instanceof File)
      .map((file) => file.name);
  },
  size: async (path) => fileAt(path).size,
  url: async (path) => fileAt(path).uri,
  readPicked: async (address) => new File(address).base64(),
  async keep(address, path) {
    const base64 = carriedBy(address);
    if (base64 !== undefined) return files.write(path, base64);
    await new File(address).copy(newFileAt(path), { overwrite: true });
  },
  async download(address, path, headers) {
    // A download that breaks off may leave half a file, which must not take the place of a whole one.
    const part = newFileAt(`${path}.part`);
    try {
      // Android takes no address with a space, as in the name of a letter. `href` has it encoded.
      await File.downloadFileAsync(new URL(address).href, part, { headers, idempotent: true });
      await part.move(fileAt(path), { overwrite: true });
    } catch (error) {
      await files.remove(`${path}.part`);
      throw error;
    }
  },
};
