import { finder, phrase } from '@/core/format/text';
import { grouped } from '../library/grouped';
import type { ServerPhoto } from './monthPhotos';

export interface StorePhotos {
  name: string | null;
  title: string;
  isFolded: boolean;
  photos: ServerPhoto[];
}

/** Groups the photos by store. A store that the search does not find keeps its heading, but shows no photos. */
export function storeGroups(
  photos: readonly ServerPhoto[],
  search: string,
  folded: readonly (string | null)[],
): StorePhotos[] {
  const found = finder(search);
  return [...grouped(photos, ({ shopName }) => shopName)].map(([name, own]) => {
    const shown = own.filter(({ shopCode }) => found(`${name}_${shopCode}`));
    const title = phrase`${name}_${own[0]?.shopCode} (${shown.length})`;
    return { name, title, isFolded: folded.includes(name), photos: shown };
  });
}
