import { fakeAddresses } from '../files/index.fake';
import type { PickedImage, Picker, PickerOptions } from './types';

export const fakeCamera = {
  /** What the user takes or picks next, as Base64 texts; nothing for a user who cancels. */
  next: ['T25l'] as string[] | null,
  /** The options of the launches so far. */
  launches: [] as PickerOptions[],
  /** The addresses of the pictures that nobody has let go. */
  held: new Set<string>(),
};

let count = 0;

const launch = async (options: PickerOptions = {}): Promise<PickedImage[] | null> => {
  fakeCamera.launches.push(options);
  if (!fakeCamera.next) return null;
  return fakeCamera.next.map((base64) => {
    const uri = `file:///picker/${++count}.png`;
    fakeAddresses.set(uri, base64);
    fakeCamera.held.add(uri);
    return { uri, fileName: `${count}.png`, width: 4000, height: 3000 };
  });
};

export const takePicture: Picker['takePicture'] = launch;
export const pickPictures: Picker['pickPictures'] = launch;

export const letGo: Picker['letGo'] = ({ uri }) => {
  fakeCamera.held.delete(uri);
  fakeAddresses.delete(uri);
};
