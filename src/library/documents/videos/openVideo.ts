import type { Navigation } from '@/core/navigation/navigation';
import { uuid } from '@/platform/uuid';
import type { DocumentItem } from '@/storage/library/documents';
import { addressesOf } from './videos';

/** The player gets the library's own record, to mark it. */
export const openVideo = (navigation: Navigation, item: DocumentItem) =>
  navigation.navigate('videoplay', { urlVideo: addressesOf(item).video, item, guid: uuid() });
