import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import type { PickerOptions } from '@/platform/camera/types';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { deletePhotoByList } from '@/storage/photos/photoWrites';
import { mayBeNamed } from '@/storage/send/namedPhotos';
import { mayChange } from './mayChange';
import { type KeptImage, NativeCamera } from './NativeCamera';

const launches = { camera: 'cameraStart', library: 'imageGalleryLaunch' } as const;

/** Where a new photo comes from. */
export type PhotoSource = keyof typeof launches;

/** Saves photos that the user takes or picks, unless their report is being sent. Returns the saved pictures. */
export async function addPhotos(source: PhotoSource, photo: PhotoTemplate, options?: PickerOptions) {
  let kept: KeptImage[] = [];
  const take = ({ data }: { data: KeptImage[] }) => {
    kept = data;
  };
  if (mayChange([photo])) await NativeCamera[launches[source]](photo, take, options);
  return kept;
}

const mayMiss =
  'Lần gửi trước không có phản hồi: hệ thống có thể đã nhận báo cáo cùng hình này, và sẽ không bao giờ có hình.';

/** Returns a warning for the deletion if the server may know one of the photos by name. */
export async function warningFor(photos: readonly Parameters<typeof mayBeNamed>[0][]): Promise<string | undefined> {
  const named = await Promise.all(photos.map(mayBeNamed));
  return named.includes(true) ? mayMiss : undefined;
}

/**
 * Deletes photos from the database, unless their report is being sent. Returns whether they are deleted. The files
 * stay.
 */
export async function removePhotos(photos: PhotoInfo[]): Promise<boolean> {
  if (!mayChange(photos)) return false;
  const removed = await deletePhotoByList(photos);
  if (!removed) ToastError('Lỗi dữ liệu trong máy');
  return removed;
}

const isAwaited =
  'Báo cáo đã gửi cùng hình này, nhưng hình chưa tải lên xong. Nếu xoá, hệ thống sẽ không bao giờ có hình.';

/** Like `removePhotos`, but asks first if the server has or may have the record of a photo whose file it lacks. */
export async function deletePhotosOfReport(photos: PhotoInfo[]): Promise<boolean> {
  if (!mayChange(photos)) return false;
  // Their report may have been sent since the user picked them.
  const now = (await Promise.all(photos.map(({ id }) => photosOf({ id })))).flat();
  const isSent = now.some(({ dataUpload, fileUpload }) => dataUpload === 1 && fileUpload !== 1);
  const warning = isSent ? isAwaited : await warningFor(now);
  const mayGo = !warning || (await confirm('Chú ý', `${warning} Bạn vẫn muốn xoá?`, 'Xoá', 'Không'));
  return mayGo && removePhotos(photos);
}
