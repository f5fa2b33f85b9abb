import { useSelection } from '@/core/view/useSelection';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { addPhotos, type PhotoSource, removePhotos } from '../ownPhotos';
import { usePhotos } from '../usePhotos';
import { askForPhotos } from './SourceSheet';

interface Plan {
  filter: PhotoFilter;
  /** The row of a photo that is about to be taken; the filter finds it. */
  newPhoto: () => PhotoTemplate;
  /** Some may be deleted once there are so many. */
  deletableFrom?: number;
  closesAfterCamera?: boolean;
}

export type Evidence = ReturnType<typeof useEvidence>;

/** The photos that prove a record, and what the user does with them. */
export function useEvidence({ filter, newPhoto, deletableFrom = 1, closesAfterCamera }: Plan) {
  const [photos = []] = usePhotos(photosOf, filter);
  const selection = useSelection();
  const { isOn, has, start, end } = selection;
  const take = (source: PhotoSource) => addPhotos(source, newPhoto());
  return {
    photos,
    selection,
    take,
    /** Asks where they come from. */
    add: () => void askForPhotos({ add: take, closesAfterCamera }),
    /** Begins to pick photos for removal, or ends it. */
    pick(photo?: { id: number }) {
      if (isOn) end();
      else if (photos.length >= deletableFrom) start(photo && [photo]);
    },
    async remove() {
      const chosen = photos.filter(has);
      if (!chosen.length || (await removePhotos(chosen))) end();
    },
  };
}
