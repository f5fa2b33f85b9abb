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

/** The draft of an entry whose guid the photos share. */
type EntryDraft = Pick<Draft<{ guid: string }>, 'value' | 'now' | 'write'>;

interface Shared extends Pick<NewPhoto, 'photoDesc' | 'guid'> {
  /** Includes photos that the server already has. */
  withSent?: boolean;
}

/** What all photos of an entry have in common. By this they are found again when the form is reopened. */
type Own = Shared & ({ photoType: string; draft?: EntryDraft } | { photoType?: undefined; draft: EntryDraft });

/** Other values of a new photo, and options for the camera or the library. */
interface Details extends Partial<NewPhoto> {
  options?: PickerOptions;
}

const noStore = { shopId: 0, shopCode: '0' };

/** The photos of an entry that is not a report. By default, they belong to it until the server has their records. */
export function useEntryPhotos({ draft, withSent, ...own }: Own, details: Details = {}) {
  const { shop = noStore, reportId = 0 } = details;
  const filter: PhotoFilter = {
    ...own,
    // A missing value must match no photo. Otherwise the photos of other entries would be deleted with this one.
    ...(draft ? { guid: draft.value?.guid } : { photoType: own.photoType }),
    ...(!withSent && { unsent: 'record' }),
  };
  const [photos = [], read] = usePhotos(photosOf, filter);

  /** Waits for pictures that are still being saved, and returns all photos for a send. */
  const all = async () => {
    await photosWritten({ shopId: shop.shopId, reportId });
    return read();
  };
  return {
    photos,
    all,
    async add(source: PhotoSource, more?: Details) {
      // Save the draft first, even without any text: Android may end the application while the camera is open.
      await draft?.write({});
      const { options, ...photo } = { ...own, ...(draft && { guid: draft.now()?.guid }), ...details, ...more };
      return addPhotos(source, newPhoto({ day: null, ...photo, shop, reportId }), options);
    },
    remove: (photo: PhotoInfo) => removePhotos([photo]),
    /**
     * Deletes the photos of an entry that is being deleted. If an earlier send of the entry may have arrived, `look`
     * must return what the server has: photos that it names are kept, and their files are sent.
     */
    async drop(look?: () => Promise<unknown>) {
      const left = await all();
      return removePhotos(look ? await withoutNamed(left, await look()) : left);
    },
  };
}
