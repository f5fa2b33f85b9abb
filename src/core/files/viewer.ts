import { files } from '@/platform/files';
import { openFile } from '@/platform/outside';
import { reasonOf } from '../format/text';
import { alertError, MessageInfo } from '../overlay/dialogs';
import { GetUrl } from '../request/addresses';

/** Opens a file of ours in another application. */
export async function openFileViewer(path: string, onDismiss?: () => void, reportErrors = true, onError?: () => void) {
  try {
    await openFile(path);
  } catch (error) {
    if (reportErrors) return alertError(`Lỗi mở file: ${reasonOf(error)}`);
    console.log(`${path}: ${error}`);
    return onError?.();
  }
  onDismiss?.();
}

/** The folders for copies of the server's files: bills and letters. */
const folders = ['Invoice', 'Resign', 'Maternity'] as const;
export type CopyFolder = (typeof folders)[number];

/** Deletes the copies: they are private, and the next user may have other files of the same names. */
export async function forgetCopies() {
  for (const folder of folders.map((name) => `cache:${name}`)) {
    for (const name of await files.list(folder)) await files.remove(`${folder}/${name}`);
  }
}

/** Opens a file of the server. A copy is saved, so the file opens without a network the next time. */
export async function openServerFile(link: string, copies: CopyFolder) {
  // Another folder may have another file of the same name.
  const path = `cache:${copies}/${link.split('/').slice(-2).join('_')}`;
  try {
    if (!(await files.exists(path))) await files.download(GetUrl(link) ?? '', path);
  } catch (error) {
    console.log(`${link}: ${error}`);
    return MessageInfo('Xảy ra lỗi khi tải file!');
  }
  await openFileViewer(path);
}
