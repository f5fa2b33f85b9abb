import { finder } from '@/core/format/text';
import { grouped } from '../library/grouped';
import type { ServerPhoto } from './monthPhotos';

export interface StorePhotos {
  name: string;
  title: string;
  isFolded: boolean;
  photos: ServerPhoto[];
}

/** The photos by store, of the stores that a search finds by name or code. */
export function storeGroups(photos: readonly ServerPhoto[], search: string, folded: readonly string[]): StorePhotos[] {
  const found = finder(search);
  const shown = photos.filter(({ shopName, shopCode }) => found(`${shopName}_${shopCode}`));
  return [...grouped(shown, ({ shopName }) => shopName)].map(([name, own]) => ({
    name,
    title: `${name}_${own[0]?.shopCode} (${own.length})`,
    isFolded: folded.includes(name),
    photos: own,
  }));
}
