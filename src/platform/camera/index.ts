import { Directory, File, Paths } from 'expo-file-system';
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

/**
 * On Android, compressing each picture needs memory for all of its pixels. If the phone lacks that for one picture, none
 * of them is returned. Without a quality, the files are only copied.
 */
const qualityOf = (quality?: number) => (device.os === 'android' ? undefined : quality);

export const takePicture: Picker['takePicture'] = async ({ cameraType, quality, saveToPhotos } = {}, onOpen) =>
  launched(onOpen, async () => {
    const shot = await launchCameraAsync({
      mediaTypes: ['images'],
      cameraType: cameraType === 'front' ? CameraType.front : CameraType.back,
      quality: qualityOf(quality),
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
      quality: qualityOf(quality),
    }),
  );

export const lostPictures: Picker['lostPictures'] = async (since) => {
  if (device.os !== 'android') return null;
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? picked(result) : writtenSince(since);
};

/**
 * Returns what the camera has written. Android reports the result only if it has ended just the application's window.
 * If it has ended the whole process, as it does to free memory, the picture's file is all that is left.
 */
function writtenSince(time: number): PickedImage[] {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  return (folder.exists ? folder.list() : [])
    .filter((file) => file instanceof File)
    .filter(({ size, modificationTime }) => size && (modificationTime ?? 0) >= time)
    .map(({ uri }) => ({ uri, width: 0, height: 0 }));
}

export const letGo: Picker['letGo'] = ({ uri }) => {
  try {
    const file = new File(uri);
    if (uri.startsWith(Paths.cache.uri) && file.exists) file.delete();
  } catch (error) {
    // The system clears the cache itself.
    console.log(`picture not let go: ${error}`);
  }
};
