import { files } from '@/platform/files';
import { openFile } from '@/platform/outside';
import { alertError } from '../overlay/dialogs';
import { GetUrl } from '../request/addresses';

/** Opens a file of ours in another application. */
export async function openFileViewer(path: string, onDismiss?: () => void, reportErrors = true, onError?: () => void) {
  try {
    await openFile(path);
  } catch (error) {
    if (reportErrors) return alertError(`Lỗi mở file: ${error}`);
    console.log(`${path}: ${error}`);
    return onError?.();
  }
  onDismiss?.();
}

/** The copy of a server's file, in a folder of the cache: what was opened once needs no network any more. */
export async function copyOf(path: string, folder: string): Promise<string | undefined> {
  const copy = `cache:${folder}/${path.split('/').at(-1)}`;
  try {
    if (!(await files.exists(copy))) await files.download(GetUrl(path) ?? '', copy);
    return copy;
  } catch (error) {
    console.log(`${path}: ${error}`);
  }
}

/** Looks for a document among our own files. */
export async function checkFileExist(document: { FileName: string; FileType: string } | null | undefined) {
  if (!document) return false;
  try {
    const path = document.FileName + document.FileType;
    return { status: await files.exists(path), path };
  } catch {
    return { status: false };
  }
}
