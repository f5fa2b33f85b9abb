import { openFileViewer } from '@/core/files/viewer';
import { MessageInfo } from '@/core/overlay/dialogs';
import { GetUrl } from '@/core/request/addresses';
import { files } from '@/platform/files';
import { fileNameOf } from '@/storage/photos/address';
import type { BillFileEntry } from '../bills';

/** Opens a PDF in another application, from the phone once it has been here. */
export async function openDocument({ link }: BillFileEntry) {
  const path = `cache:Invoice/${fileNameOf(link)}`;
  try {
    if (!(await files.exists(path))) await files.download(GetUrl(link) ?? '', path);
  } catch (error) {
    console.log(`${link}: ${error}`);
    return MessageInfo('Xảy ra lỗi khi tải file!');
  }
  await openFileViewer(path, undefined, false);
}
