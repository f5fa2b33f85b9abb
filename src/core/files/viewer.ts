import { files } from '@/platform/files';
import { openFile } from '@/platform/outside';
import { alertError } from '../overlay/dialogs';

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
