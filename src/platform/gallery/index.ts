import { Album, Asset } from 'expo-media-library';
import { files } from '../files';
import type { Gallery } from './types';

export const saveToGallery: Gallery['saveToGallery'] = async (address, album) => {
  if (!address.startsWith('file:')) return saveCopy(address, album);
  const existing = album ? await Album.get(album) : null;
  if (album && !existing) await Album.create(album, [address]);
  else await Asset.create(address, existing ?? undefined);
};

/** The gallery takes files only. */
async function saveCopy(address: string, album?: string) {
  const path = `cache:gallery-${Date.now()}.jpg`;
  await (address.startsWith('http') ? files.download(address, path) : files.keep(address, path));
  await saveToGallery(await files.url(path), album).finally(() => files.remove(path));
}
