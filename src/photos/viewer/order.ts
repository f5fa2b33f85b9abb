interface Shown {
  photoPath?: string | null;
}

/** Where the photos open: at the first one with the path of the row that was pressed. */
export const openingPlace = (photos: readonly Shown[], pressed: Shown | undefined) =>
  Math.max(
    0,
    photos.findIndex(({ photoPath }) => photoPath === pressed?.photoPath),
  );

/** In the order of a number that each photo has; as they are without one. */
export const sortedBy = <Photo>(photos: Photo[], field: keyof Photo | undefined) =>
  field ? photos.toSorted((one, other) => Number(one[field] ?? 0) - Number(other[field] ?? 0)) : photos;
