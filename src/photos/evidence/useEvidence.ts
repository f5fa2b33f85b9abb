import type { PhotoInfo } from '@/core/state/types';
import { useSelection } from '@/core/view/useSelection';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { addPhotos, deletePhotosOfReport, type PhotoSource } from '../ownPhotos';
import { usePhotos } from '../usePhotos';
import { askForPhotos } from './SourceSheet';

interface Rules {
  /** Photos can be deleted only if there are at least this many. */
  deletableFrom?: number;
  closesAfterCamera?: boolean;
}

interface Plan extends Rules {
  filter: PhotoFilter;
  /** Makes the row of a photo that is about to be taken. `filter` must match it. */
  newPhoto: () => PhotoTemplate;
}

interface Taken {
  photos: PhotoInfo[];
  add: (source: PhotoSource) => Promise<unknown>;
}

export type Evidence = ReturnType<typeof useEvidence>;

/** The photos that prove a record, and what the user does with them. */
export function useEvidence({ filter, newPhoto, ...rules }: Plan) {
  const [photos = []] = usePhotos(photosOf, filter);
  return useEvidenceOf({ photos, add: (source) => addPhotos(source, newPhoto()) }, rules);
}

/** Like `useEvidence`, but for photos that are already read, for example by `useEntryPhotos`. */
export function useEvidenceOf({ photos, add: take }: Taken, { deletableFrom = 1, closesAfterCamera }: Rules = {}) {
  const selection = useSelection();
  const { isOn, has, start, end } = selection;
  return {
    photos,
    selection,
    take,
    /** Asks whether new photos come from the camera or the library, and adds them. */
    add: () => void askForPhotos({ add: take, closesAfterCamera }),
    /** Begins to pick photos for removal, or ends it. */
    pick(photo?: { id: number }) {
      if (isOn) end();
      else if (photos.length >= deletableFrom) start(photo && [photo]);
    },
    async remove() {
      const chosen = photos.filter(has);
      if (!chosen.length || (await deletePhotosOfReport(chosen))) end();
    },
  };
}
