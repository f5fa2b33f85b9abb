import { Album, Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import { files } from '../files';
import type { Gallery } from './types';

export const saveToGallery: Gallery['saveToGallery'] = async (address, album) => {
  if (!address.startsWith('file:')) return saveCopy(address, album);
  const { granted, accessPrivileges } = await askFor(album);
  if (!granted) throw new Error('Vui lòng cho phép truy cập ảnh trong phần cài đặt của thiết bị');
  const intoAlbum = album && accessPrivileges !== 'limited';
  const existing = intoAlbum ? await Album.get(album) : null;
  if (intoAlbum && !existing) await Album.create(album, [address]);
  else await Asset.create(address, existing ?? undefined);
};

/**
 * Asks for permission to add a picture. Since version 11, Android needs none. An iPhone shows its albums only to an
 * application that may read all pictures.
 */
function askFor(album?: string): Promise<{ granted: boolean; accessPrivileges?: string }> {
  const isOpen = Platform.OS === 'android' && Platform.Version >= 30;
  return isOpen ? Promise.resolve({ granted: true }) : requestPermissionsAsync(!album, ['photo']);
}

/** The gallery takes only files, so other addresses are copied into one first. */
async function saveCopy(address: string, album?: string) {
  const path = `cache:gallery-${Date.now()}.jpg`;
  await (address.startsWith('http') ? files.download(address, path) : files.keep(address, path));
  await saveToGallery(await files.url(path), album).finally(() => files.remove(path));
}
