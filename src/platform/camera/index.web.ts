import { openSystemWindow } from '../windows/system';
import type { PickedImage, Picker, PickerOptions } from './types';
import { viewfinder } from './viewfinder';

const imageOf = async (picture: Blob, fileName?: string): Promise<PickedImage> => {
  const { width, height } = await createImageBitmap(picture).catch(() => ({ width: 0, height: 0 }));
  return { uri: URL.createObjectURL(picture), fileName, width, height };
};

const openStream = async (facingMode: string) =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode, width: { ideal: 1920 }, height: { ideal: 1080 } } });

async function shoot({ cameraType, quality }: PickerOptions): Promise<PickedImage[] | null> {
  const stream = await openStream(cameraType === 'front' ? 'user' : 'environment').catch(() => null);
  // A computer without a camera still has pictures.
  if (!stream) return pick({ selectionLimit: 1 });
  const shot = await viewfinder(stream, quality);
  return shot && [await imageOf(shot)];
}

async function pick({ selectionLimit = 0 }: PickerOptions): Promise<PickedImage[] | null> {
  const chosen = await chooseFiles(selectionLimit !== 1);
  const taken = selectionLimit ? chosen.slice(0, selectionLimit) : chosen;
  return taken.length ? Promise.all(taken.map((file) => imageOf(file, file.name))) : null;
}

export const takePicture: Picker['takePicture'] = (options = {}) => openSystemWindow(() => shoot(options));
export const pickPictures: Picker['pickPictures'] = (options = {}) => openSystemWindow(() => pick(options));

/** The page stays in front. */
export const isPicking: Picker['isPicking'] = () => false;

export const lostPictures: Picker['lostPictures'] = async () => null;

export const letGo: Picker['letGo'] = ({ uri }) => URL.revokeObjectURL(uri);

const chooseFiles = (multiple: boolean) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple });
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
