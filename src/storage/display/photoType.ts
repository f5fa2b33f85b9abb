/** The type of the photos that show the display of a brand: of a category, and within it of a sub-category or a product. */
export const displayPhotoType = (brand: string, ...within: (string | number | null)[]) =>
  ['DISPLAY', brand, ...within].join('_');
