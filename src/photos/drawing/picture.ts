import { Image } from 'react-native';
import { photoAddress } from '@/storage/photos/address';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** A picture by an address that image views show. */
export const measure = async (uri: string): Promise<Picture> => ({ uri, ...(await Image.getSize(uri)) });

/** The picture of a photo; nothing when it cannot be read. */
export async function pictureOf(photoPath: string | null | undefined): Promise<Picture | null> {
  const uri = await photoAddress(photoPath);
  return uri ? measure(uri).catch(() => null) : null;
}
