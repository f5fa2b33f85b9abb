import type { Gallery } from './types';

/** The saved pictures. If `failure` is set, saving fails with this text. */
export const fakeGallery = { saved: [] as { address: string; album?: string }[], failure: '' };

export const saveToGallery: Gallery['saveToGallery'] = async (address, album) => {
  if (fakeGallery.failure) throw new Error(fakeGallery.failure);
  fakeGallery.saved.push({ address, album });
};
