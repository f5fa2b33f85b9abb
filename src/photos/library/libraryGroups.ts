import { finder } from '@/core/format/text';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { grouped } from './grouped';

/** By store or by day. */
export type Grouping = 'shopId' | 'photoDate';

export interface LibraryGroup {
  title: string;
  photos: LocalPhoto[];
}

/** The photos that a search finds by their store or day, in groups. */
export function libraryGroups(photos: readonly LocalPhoto[], grouping: Grouping, search = ''): LibraryGroup[] {
  const found = finder(search);
  const shown = photos.filter(({ shopName, photoDate }) => found(shopName, String(photoDate)));
  return [...grouped(shown, (photo) => photo[grouping] || 0).values()].map((group) => ({
    title: grouping === 'photoDate' ? String(group[0]?.photoDate) : storeOf(group),
    photos: group,
  }));
}

/** The name of the photos' store. Only photos whose visit is on the phone have it. */
const storeOf = (photos: LocalPhoto[]) =>
  photos.find(({ shopName }) => shopName)?.shopName ?? photos.find(({ shopCode }) => shopCode)?.shopCode ?? 'Khác';
