import { Image } from 'react-native';
import { photoAddress } from '@/storage/photos/address';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** A picture by an address that image views show. */
const measure = (uri: string): Promise<Picture> =>
  new Promise((resolve, reject) => {
    // A browser has no other form of this.
    Image.getSize(uri, (width, height) => resolve({ uri, width, height }), reject);
  });

/** The picture of a photo; nothing when it cannot be read. */
export async function pictureOf(photoPath: string | null | undefined): Promise<Picture | null> {
  const uri = await photoAddress(photoPath);
  return uri ? measure(uri).catch(() => null) : null;
}
