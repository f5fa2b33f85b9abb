import { openSystemWindow } from '../windows/system';
import type { PickedImage, Picker } from './types';
import { viewfinder } from './viewfinder';

const imageOf = async (picture: Blob, fileName?: string): Promise<PickedImage> => {
  const { width, height } = await createImageBitmap(picture).catch(() => ({ width: 0, height: 0 }));
  return { uri: URL.createObjectURL(picture), fileName, width, height };
};

const openStream = async (facingMode: string) =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode, width: { ideal: 1920 }, height: { ideal: 1080 } } });

/** Returns the pictures that the user takes or chooses in a window. It counts as closed before they are read. */
async function picturesOf(open: () => Promise<Blob[]>): Promise<PickedImage[] | null> {
  const pictures = await openSystemWindow(open);
  if (!pictures?.length) return null;
  return Promise.all(pictures.map((picture) => imageOf(picture, picture instanceof File ? picture.name : undefined)));
}

export const takePicture: Picker['takePicture'] = ({ cameraType, quality } = {}) =>
  picturesOf(async () => {
    const stream = await openStream(cameraType === 'front' ? 'user' : 'environment').catch(() => null);
    // Without a camera, or without permission for it, the user chooses a picture file.
    if (!stream) return (await chooseFiles(false)).slice(0, 1);
    const shot = await viewfinder(stream, quality);
    return shot ? [shot] : [];
  });

export const pickPictures: Picker['pickPictures'] = ({ selectionLimit = 0 } = {}) =>
  picturesOf(async () => {
    const chosen = await chooseFiles(selectionLimit !== 1);
    return selectionLimit ? chosen.slice(0, selectionLimit) : chosen;
  });

/** The page stays in the foreground while the user picks. */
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
