import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { uuid } from '@/platform/uuid';
import type { DocumentItem } from '@/storage/library/documents';
import { addressesOf } from './videos';

/** Opens the player with the library's own record, so that the player can mark it as viewed. */
export function openVideo(navigation: Navigation, item: DocumentItem) {
  const { video: urlVideo } = addressesOf(item);
  if (urlVideo) navigation.navigate('videoplay', { urlVideo, item, guid: uuid() });
  else ToastError('Video này chưa có nội dung');
}
