import { useState } from 'react';
import type { LocalPhoto } from '@/storage/photos/photoReads';
import { ImageDrawReview } from '../drawing/ImageDrawReview';
import { mayChange } from '../mayChange';
import { openingPlace, sortedBy } from './order';
import { deletePhotos, savePhotos } from './photoActions';
import { showOnTop } from './showOnTop';
import { stampedAddress, type ViewerPhoto } from './stamped';

interface Options<Photo> {
  listItem: readonly Photo[] | null | undefined;
  indexItem: number;
  closeShowImage: () => unknown;
  isShowText: boolean;
  sortFeild?: keyof Photo;
}

/** Lets the user draw on a copy of a photo. Returns the copy if it was saved. */
export const drawOn = async (itemPhoto: Partial<LocalPhoto>) =>
  mayChange([itemPhoto])
    ? showOnTop<LocalPhoto>((close) => <ImageDrawReview itemPhoto={itemPhoto} onClose={close} />)
    : undefined;

/** The photos of a viewer, which of them shows, and what the user does with it. */
export function useViewer<Photo extends ViewerPhoto>({ listItem, indexItem, sortFeild, ...options }: Options<Photo>) {
  const [photos, setPhotos] = useState(() => (listItem ?? []).filter(({ photoPath }) => photoPath));
  const [index, setIndex] = useState(() => openingPlace(photos, listItem?.[indexItem]));
  const [isSaving, setSaving] = useState(false);

  const show = (next: Photo[], index: number) => {
    setPhotos(next);
    setIndex(index);
  };
  return {
    photos,
    index,
    setIndex,
    isSaving,
    close: () => options.closeShowImage(),
    async save(photo: Photo) {
      setSaving(true);
      await savePhotos([photo], options.isShowText ? stampedAddress : undefined);
      setSaving(false);
    },
    async draw(photo: Photo) {
      const drawn = await drawOn(photo);
      if (!drawn) return;
      const copy = { ...photo, ...drawn };
      const next = sortedBy([...photos, copy], sortFeild);
      show(next, next.indexOf(copy));
    },
    async remove(photo: Photo) {
      if (!(await deletePhotos([photo]))) return;
      const rest = photos.filter(({ photoPath }) => photoPath !== photo.photoPath);
      if (rest.length) show(rest, Math.min(index, rest.length - 1));
      else options.closeShowImage();
    },
  };
}
