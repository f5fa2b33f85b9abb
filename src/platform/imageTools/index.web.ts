import { files } from '../files';
import { fitInto, type ImageTools } from './types';

export const writeJpeg: ImageTools['writeJpeg'] = async (address, path, side, quality) => {
  const picture = await createImageBitmap(await (await fetch(address)).blob());
  const { width, height } = fitInto(side, picture);
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
  picture.close();
  const jpeg = URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  await files.keep(jpeg, path).finally(() => URL.revokeObjectURL(jpeg));
};
