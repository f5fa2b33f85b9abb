import { files } from '../files';
import type { ImageTools } from './types';

/** A picture that the tools cannot read, until it is emptied again. */
export const fakeImageTools = { unreadable: '' };

/** Keeps the picture as it is. */
export const writeJpeg: ImageTools['writeJpeg'] = async (address, path) => {
  if (address === fakeImageTools.unreadable) throw new Error(`not a picture: ${address}`);
  await files.keep(address, path);
};
