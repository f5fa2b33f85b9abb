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

/** Of copies from the server: bills and letters. */
const folders = ['Invoice', 'Resign', 'Maternity'] as const;
export type CopyFolder = (typeof folders)[number];

/** They are private, and whoever signs in next may have others of the same names. */
export async function forgetCopies() {
  for (const folder of folders.map((name) => `cache:${name}`)) {
    for (const name of await files.list(folder)) await files.remove(`${folder}/${name}`);
  }
}

/** Opens a file of the server, which is kept in a folder of copies: what was opened once needs no network any more. */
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
