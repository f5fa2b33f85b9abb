import type { PhotoInfo } from '@/core/state/types';
import type { PickerOptions } from '@/platform/camera/types';
import type { Draft } from '@/storage/drafts/useDraft';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { withoutNamed } from '@/storage/send/namedPhotos';
import { addPhotos, type PhotoSource, removePhotos } from './ownPhotos';
import { usePhotos } from './usePhotos';

type NewPhoto = Parameters<typeof newPhoto>[0];

/** Of the entry, where that has the guid. */
type EntryDraft = Pick<Draft<{ guid: string }>, 'value' | 'now' | 'write'>;

interface Shared extends Pick<NewPhoto, 'photoDesc' | 'guid'> {
  /** Those that the server has belong to it, too. */
  withSent?: boolean;
}

/** What all photos of an entry share: by that they are found when its form opens anew. */
type Own = Shared & ({ photoType: string; draft?: EntryDraft } | { photoType?: undefined; draft: EntryDraft });

/** What else a new one says, and how the camera or the library opens for it. */
interface Details extends Partial<NewPhoto> {
  options?: PickerOptions;
}

const noStore = { shopId: 0, shopCode: '0' };

/** The photos of what the user enters where that is no report. They stay until the server has them. */
export function useEntryPhotos({ draft, withSent, ...own }: Own, details: Details = {}) {
  const { shop = noStore, reportId = 0 } = details;
  const filter: PhotoFilter = {
    ...own,
    // Whichever is missing finds none: the photos of others would be dropped with the entry.
    ...(draft ? { guid: draft.value?.guid } : { photoType: own.photoType }),
    ...(!withSent && { unsent: 'record' }),
  };
  const [photos = [], read] = usePhotos(photosOf, filter);

  /** For a send: also those whose pictures are still being written. */
  const all = async () => {
    await photosWritten({ shopId: shop.shopId, reportId });
    return read();
  };
  return {
    photos,
    all,
    async add(source: PhotoSource, more?: Details) {
      // A photo may be the first entry, and the camera may end the application.
      await draft?.write({});
      const { options, ...photo } = { ...own, ...(draft && { guid: draft.now()?.guid }), ...details, ...more };
      return addPhotos(source, newPhoto({ day: null, ...photo, shop, reportId }), options);
    },
    remove: (photo: PhotoInfo) => removePhotos([photo]),
    /**
     * The entry is dropped. If it has been on its way, `look` answers what the server has by now: photos that it names
     * stay for their files.
     */
    async drop(look?: () => Promise<unknown>) {
      const left = await all();
      return removePhotos(look ? await withoutNamed(left, await look()) : left);
    },
  };
}
