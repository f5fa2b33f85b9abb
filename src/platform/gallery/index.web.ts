import type { Gallery } from './types';

/** A browser has no gallery, so the picture is downloaded. */
export const saveToGallery: Gallery['saveToGallery'] = async (address) => {
  const picture = URL.createObjectURL(await (await fetch(address)).blob());
  const link = document.createElement('a');
  link.href = picture;
  link.download = `${Date.now()}.jpg`;
  link.click();
  setTimeout(() => URL.revokeObjectURL(picture), 10_000);
};
