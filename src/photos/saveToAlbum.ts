import { mayStore } from '@/core/files/share';
import { MessageInfo } from '@/core/overlay/dialogs';
import { APPNAME } from '@/editions/config';
import { saveToGallery } from '@/platform/gallery';

/**
 * Copies a picture into the application's album of the phone's gallery. Returns false if the user refuses the
 * permission.
 */
export async function saveToAlbum(address: string): Promise<boolean> {
  if (!(await mayStore())) {
    MessageInfo('Lỗi, Bạn đã từ chỗi cấp quyền truy cập bộ nhớ!!');
    return false;
  }
  await saveToGallery(address, APPNAME);
  return true;
}
