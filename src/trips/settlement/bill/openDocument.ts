import { copyOf, openFileViewer } from '@/core/files/viewer';
import { MessageInfo } from '@/core/overlay/dialogs';
import type { BillFileEntry } from '../bills';

/** Opens a PDF in another application. */
export async function openDocument({ link }: BillFileEntry) {
  const copy = await copyOf(link, 'Invoice');
  if (copy) await openFileViewer(copy, undefined, false);
  else MessageInfo('Xảy ra lỗi khi tải file!');
}
