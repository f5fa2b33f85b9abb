import type { Gallery } from './types';

/** What lies in the gallery, and why it takes nothing more, if so. */
export const fakeGallery = { saved: [] as { address: string; album?: string }[], failure: '' };

export const saveToGallery: Gallery['saveToGallery'] = async (address, album) => {
  if (fakeGallery.failure) throw new Error(fakeGallery.failure);
  fakeGallery.saved.push({ address, album });
};
