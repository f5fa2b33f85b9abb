// How earlier screens saved texts by key and looked for a document.
import { files } from '@/platform/files';
import { keyValue } from '@/platform/keyValue';

/** The text that is saved under a key; null if there is none or it can't be read. */
export async function getStore(key: string): Promise<string | null> {
  try {
    return await keyValue.get(key);
  } catch (error) {
    console.log(`${key}: ${error}`);
    return null;
  }
}

export { getStore as GetAsyncStorage };

export const saveStore = (key: string, text: string): Promise<void> =>
  keyValue.set(key, text).catch((error) => console.log(`${key}: ${error}`));

/** Looks for a document among the application's files. */
export async function checkFileExist(document: { FileName: string; FileType: string } | null | undefined) {
  if (!document) return false;
  try {
    const path = document.FileName + document.FileType;
    return { status: await files.exists(path), path };
  } catch {
    return { status: false };
  }
}
