import { fakeAddresses } from '../files/index.fake';
import type { PickedImage, Picker, PickerOptions } from './types';

export const fakeCamera = {
  /** The next pictures that the user takes or picks, as Base64 texts; null for a user who cancels. */
  next: ['T25l'] as string[] | null,
  /** While this is true, each launch returns null. */
  isOpen: false,
  /** The options of the launches so far. */
  launches: [] as PickerOptions[],
  /** Android ends the application while its camera or library is open: the launch never returns. */
  endsApplication: false,
  /** Delays the pictures of the library until this has resolved, although its window is already closed. */
  arrival: undefined as Promise<unknown> | undefined,
  /** The addresses of the pictures that were not released by `letGo`. */
  held: new Set<string>(),
};

let count = 0;
let lost: PickedImage[] | null = null;

const imageOf = (base64: string): PickedImage => {
  const uri = `file:///picker/${++count}.png`;
  fakeAddresses.set(uri, base64);
  fakeCamera.held.add(uri);
  return { uri, fileName: `${count}.png`, width: 4000, height: 3000 };
};

const launch: Picker['takePicture'] = async (options = {}, onOpen) => {
  fakeCamera.launches.push(options);
  if (fakeCamera.isOpen) return null;
  await onOpen?.();
  const images = fakeCamera.next?.map(imageOf) ?? null;
  if (!fakeCamera.endsApplication) return images;
  fakeCamera.isOpen = true;
  lost = images;
  return new Promise(() => undefined);
};

export const takePicture: Picker['takePicture'] = launch;
export const pickPictures: Picker['pickPictures'] = async (...how) => {
  const images = await launch(...how);
  await fakeCamera.arrival;
  return images;
};

export const isPicking: Picker['isPicking'] = () => fakeCamera.isOpen;

export const lostPictures: Picker['lostPictures'] = async (since) => {
  const images = Date.now() >= since ? lost : null;
  lost = null;
  return images;
};

export const letGo: Picker['letGo'] = ({ uri }) => {
  fakeCamera.held.delete(uri);
  fakeAddresses.delete(uri);
};
