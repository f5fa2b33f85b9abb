import { File, Paths } from 'expo-file-system';
import { CameraType, type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { saveToGallery } from '../gallery';
import type { PickedImage, Picker } from './types';

const picked = ({ assets }: ImagePickerResult): PickedImage[] | null =>
  assets?.map(({ uri, fileName, width, height }) => ({ uri, fileName: fileName ?? undefined, width, height })) ?? null;

export const takePicture: Picker['takePicture'] = async ({ cameraType, quality, saveToPhotos } = {}) => {
  const images = picked(
    await launchCameraAsync({
      mediaTypes: ['images'],
      cameraType: cameraType === 'front' ? CameraType.front : CameraType.back,
      quality,
    }),
  );
  // A gallery that takes nothing does not cost the shot.
  if (saveToPhotos)
    for (const { uri } of images ?? []) await saveToGallery(uri).catch((error) => console.log(`gallery: ${error}`));
  return images;
};

export const pickPictures: Picker['pickPictures'] = async ({ quality, selectionLimit = 0 } = {}) =>
  picked(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: selectionLimit !== 1,
      selectionLimit,
      quality,
    }),
  );

export const letGo: Picker['letGo'] = ({ uri }) => {
  const file = new File(uri);
  if (uri.startsWith(Paths.cache.uri) && file.exists) file.delete();
};
