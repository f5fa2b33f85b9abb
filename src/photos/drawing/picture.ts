import { Image } from 'react-native';
import { photoAddress } from '@/storage/photos/address';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Finds the size of the picture at an address. */
const measure = (uri: string): Promise<Picture> =>
  new Promise((resolve, reject) => {
    // In a browser, `getSize` works only with callbacks.
    Image.getSize(uri, (width, height) => resolve({ uri, width, height }), reject);
  });

/** The picture of a photo, or null when it cannot be read. */
export async function pictureOf(photoPath: string | null | undefined): Promise<Picture | null> {
  const uri = await photoAddress(photoPath);
  return uri ? measure(uri).catch(() => null) : null;
}
