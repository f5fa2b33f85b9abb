import { Directory, File, Paths } from 'expo-file-system';
import { carriedBy, placeOf } from './paths';
import type { Files } from './types';

const rootOf = (cached: boolean) => (cached ? Paths.cache : Paths.document);

function fileAt(path: string) {
  const { cached, names } = placeOf(path);
  return new File(rootOf(cached), ...names);
}

/** The file, ready to be written: its folder exists. */
function newFileAt(path: string) {
  const file = fileAt(path);
  file.parentDirectory.create({ intermediates: true, idempotent: true });
  return file;
}

export const files: Files = {
  async write(path, base64) {
    newFileAt(path).write(base64, { encoding: 'base64' });
  },
  // Not every name can be a file, and the phone says so at once: to the caller that is a failure like any other.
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
  // The phone answers null for a file that is not there, whatever its types say.
  size: async (path) => fileAt(path).size ?? 0,
  url: async (path) => fileAt(path).uri,
  // Of what an Android application streams, such as one for files in the cloud, a copy would be empty.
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
      await File.downloadFileAsync(address, part, { headers, idempotent: true });
      await part.move(fileAt(path), { overwrite: true });
    } catch (error) {
      await files.remove(`${path}.part`);
      throw error;
    }
  },
};
