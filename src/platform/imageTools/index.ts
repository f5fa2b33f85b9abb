import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { files } from '../files';
import { isAddress } from '../files/paths';
import { fitInto, type ImageTools } from './types';

export const writeJpeg: ImageTools['writeJpeg'] = async (address, path, side, quality) => {
  const whole = await ImageManipulator.manipulate(address).renderAsync();
  const smaller = await ImageManipulator.manipulate(whole).resize(fitInto(side, whole)).renderAsync();
  const { uri } = await smaller.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  // The pixels lie outside the script's memory: cheap phones have no room to wait until they are collected.
  whole.release();
  smaller.release();
  await files.keep(uri, path);
  new File(uri).delete();
};

/** The phone's image views read a picture no larger than they show it. */
export const thumbnail: ImageTools['thumbnail'] = async (picture) =>
  isAddress(picture) ? picture : files.url(picture);
