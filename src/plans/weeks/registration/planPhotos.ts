import { ToastError } from '@/core/overlay/toasts';
import { mayUseCamera } from '@/photos/NativeCamera';
import type { PhotoSource } from '@/photos/ownPhotos';
import { letGo, pickPictures, takePicture } from '@/platform/camera';
import { files } from '@/platform/files';
import { writeJpeg } from '@/platform/imageTools';
import { uuid } from '@/platform/uuid';
import { type PgPlanRow, PLAN_UploadImage } from '@/storage/plans/shiftPlans';

/** A photo that is not saved in the database. It is lost with the screen. */
export interface PlanPhoto {
  id: number;
  /** The file from the phone's camera or library. */
  photoPath: string;
  fileName: string;
  /** 1: the server has it. */
  dataUpload: number;
}

const largestSide = 1360;

/** Takes or picks a photo. Empty if the user cancels or the camera cannot be used. */
export async function newPlanPhotos(source: PhotoSource): Promise<PlanPhoto[]> {
  if (source === 'camera' && !(await mayUseCamera())) return [];
  const open = source === 'camera' ? takePicture : pickPictures;
  const images = await open({ cameraType: 'front', selectionLimit: 1 }).catch((error) => {
    ToastError('Không lấy được hình ảnh');
    console.log(`camera: ${error}`);
    return null;
  });
  return (images ?? []).map(({ uri, fileName }, index) => ({
    id: Date.now() + index,
    photoPath: uri,
    // Each photo is sent as a JPEG. The phone's library may have it in another format, such as HEIC.
    fileName: `${fileName?.replace(/\.\w+$/, '') || uuid()}.jpg`,
    dataUpload: 0,
  }));
}

export const forgetPlanPhoto = ({ photoPath }: PlanPhoto) => letGo({ uri: photoPath, width: 0, height: 0 });

/** The server expects names as the old `escape` writes them. */
export const escapedName = (name: string) =>
  name.replaceAll(/[^\w@*+./-]/g, (letter) => {
    const code = letter.charCodeAt(0).toString(16).toUpperCase();
    return code.length > 2 ? `%u${code.padStart(4, '0')}` : `%${code.padStart(2, '0')}`;
  });

/** Each photo is read when it is sent, so only one at a time is in memory. */
export async function sendPlanPhoto(row: PgPlanRow, { photoPath, fileName }: PlanPhoto) {
  const copy = `cache:${uuid()}.jpg`;
  try {
    await writeJpeg(photoPath, copy, largestSide, 0.8);
    const imageBase64 = await files.read(copy);
    // On a full phone, Android may write an empty picture without an error.
    if (!imageBase64) throw new Error('empty file');
    return await PLAN_UploadImage(row, { fileName: escapedName(fileName), imageBase64 });
  } catch (error) {
    console.log(`photo not read: ${error}`);
    return { isAccepted: false, isLost: false, text: 'Lỗi dữ liệu trong máy' };
  } finally {
    await files.remove(copy).catch(() => undefined);
  }
}
