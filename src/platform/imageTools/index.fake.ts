import { files } from '../files';
import { isAddress } from '../files/paths';
import type { ImageTools } from './types';

/** The content, in Base64, of a picture that the tools cannot read. */
export const fakeImageTools = { unreadable: '' };

/** Keeps the picture as it is. */
export const writeJpeg: ImageTools['writeJpeg'] = async (address, path) => {
  await files.keep(address, path);
  if ((await files.read(path)) !== fakeImageTools.unreadable) return;
  await files.remove(path);
  throw new Error(`not a picture: ${address}`);
};

export const thumbnail: ImageTools['thumbnail'] = async (picture) =>
  isAddress(picture) ? picture : files.url(picture);
