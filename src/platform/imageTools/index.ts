import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '../files';
import { isAddress } from '../files/paths';
import { fitInto, type ImageTools } from './types';

export const writeJpeg: ImageTools['writeJpeg'] = async (address, path, side, quality) => {
  const context = ImageManipulator.manipulate(address);
  const whole = await context.renderAsync();
  const smaller = await context.resize(fitInto(side, whole)).renderAsync();
  const { uri } = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // The pixels are in native memory, and the context holds them, too. Cheap phones may run out of it before the garbage
  // collector frees them.
  for (const object of [context, whole, smaller]) object.release();
  await files.keep(uri, path);
  new File(uri).delete();
};

/** The phone's image views need no smaller copy, because they load a picture only as large as they show it. */
export const thumbnail: ImageTools['thumbnail'] = async (picture) =>
  isAddress(picture) ? picture : files.url(picture);
