import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '../files';
import { isAddress } from '../files/paths';
import type { ImageTools } from './types';

export const writeJpeg: ImageTools['writeJpeg'] = async (address, path, side, quality) => {
  // A larger picture is made smaller while it is read, because cheap phones have no memory for all of its pixels.
  const context = ImageManipulator.manipulate(address, { maxWidth: side, maxHeight: side });
  const picture = await context.renderAsync();
  const { uri } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // Both hold the pixels. When the user picks many pictures, the garbage collector may free them too late.
  for (const object of [context, picture]) object.release();
  await files.keep(uri, path);
  new File(uri).delete();
};

/** The phone's image views need no smaller copy, because they load a picture only as large as they show it. */
export const thumbnail: ImageTools['thumbnail'] = async (picture) =>
  isAddress(picture) ? picture : files.url(picture);
