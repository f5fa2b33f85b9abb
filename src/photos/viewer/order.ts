interface Shown {
  photoPath?: string | null;
}

/** The index of the first photo with the path of the pressed row; 0 if there is none. */
export const openingPlace = (photos: readonly Shown[], pressed: Shown | undefined) =>
  Math.max(
    0,
    photos.findIndex(({ photoPath }) => photoPath === pressed?.photoPath),
  );

/** Sorts photos by a field with a number. Without a field, their order stays. */
export const sortedBy = <Photo>(photos: Photo[], field: keyof Photo | undefined) =>
  field ? photos.toSorted((one, other) => Number(one[field] ?? 0) - Number(other[field] ?? 0)) : photos;
