import { File, Paths } from 'expo-file-system';
import {
  CameraType,
  getPendingResultAsync,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';
import { device } from '../device';
import { saveToGallery } from '../gallery';
import { isSystemWindowOpen, openSystemWindow } from '../windows/system';
import type { PickedImage, Picker } from './types';

const picked = (result: ImagePickerResult | null): PickedImage[] | null =>
  result?.assets?.map(({ uri, fileName, width, height }) => ({
    uri,
    fileName: fileName ?? undefined,
    width,
    height,
  })) ?? null;

export const isPicking: Picker['isPicking'] = isSystemWindowOpen;

const launched = async (onOpen: (() => Promise<unknown>) | undefined, launch: () => Promise<ImagePickerResult>) =>
  picked(
    await openSystemWindow(async () => {
      await onOpen?.();
      return launch();
    }),
  );

export const takePicture: Picker['takePicture'] = async ({ cameraType, quality, saveToPhotos } = {}, onOpen) =>
  launched(onOpen, async () => {
    const shot = await launchCameraAsync({
      mediaTypes: ['images'],
      cameraType: cameraType === 'front' ? CameraType.front : CameraType.back,
      quality,
    });
    // The phone may ask for permission in another system window. If the user refuses, the application still gets the
    // shot.
    if (saveToPhotos)
      for (const { uri } of shot.assets ?? [])
        await saveToGallery(uri).catch((error) => console.log(`gallery: ${error}`));
    return shot;
  });

export const pickPictures: Picker['pickPictures'] = async ({ quality, selectionLimit = 0 } = {}, onOpen) =>
  launched(onOpen, () =>
    launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: selectionLimit !== 1,
      selectionLimit,
      quality,
    }),
  );

export const lostPictures: Picker['lostPictures'] = async () => {
  const result = device.os === 'android' ? await getPendingResultAsync() : null;
  return result && 'assets' in result ? picked(result) : null;
};

export const letGo: Picker['letGo'] = ({ uri }) => {
  try {
    const file = new File(uri);
    if (uri.startsWith(Paths.cache.uri) && file.exists) file.delete();
  } catch (error) {
    // The system clears the cache itself.
    console.log(`picture not let go: ${error}`);
  }
};
