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

const thumbnails = new Map<string, Promise<string | undefined>>();
let worker: Worker | undefined;

/** Returns a smaller copy. A browser keeps every shown picture in memory in its full size: hundreds take a gigabyte. */
export const thumbnail: ImageTools['thumbnail'] = (picture) => {
  const made = thumbnails.get(picture) ?? reduced(picture);
  thumbnails.set(picture, made);
  return made;
};

/** Runs in a worker, because the page would freeze while many pictures are read. */
function reduced(picture: string): Promise<string | undefined> {
  worker ??= new Worker(new URL('./thumbnail.worker', window.location.href));
  const { port1: answer, port2: port } = new MessageChannel();
  worker.postMessage(picture, [port]);
  return new Promise((resolve) => {
    answer.onmessage = ({ data }) => {
      resolve(data);
      answer.close();
    };
  });
}
