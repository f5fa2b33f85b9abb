import { confirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { PhotoInfo } from '@/core/state/types';
import type { PickerOptions } from '@/platform/camera/types';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { deletePhotoByList } from '@/storage/photos/photoWrites';
import { mayHaveArrived } from '@/storage/visits/reportState';
import { mayChange } from './mayChange';
import { type KeptImage, NativeCamera } from './NativeCamera';

const launches = { camera: 'cameraStart', library: 'imageGalleryLaunch' } as const;

/** Where a new photo comes from. */
export type PhotoSource = keyof typeof launches;

/** Makes photos of what the user takes or picks, unless their report is on its way; answers what was kept. */
export async function addPhotos(source: PhotoSource, photo: PhotoTemplate, options?: PickerOptions) {
  let kept: KeptImage[] = [];
  const take = ({ data }: { data: KeptImage[] }) => {
    kept = data;
  };
  if (mayChange([photo])) await NativeCamera[launches[source]](photo, take, options);
  return kept;
}

/** Deletes photos, unless their report is on its way; answers whether they are gone. The files stay. */
export async function removePhotos(photos: PhotoInfo[]): Promise<boolean> {
  if (!mayChange(photos)) return false;
  const removed = await deletePhotoByList(photos);
  if (!removed) ToastError('Lỗi dữ liệu trong máy');
  return removed;
}

const question =
  'Lần gửi trước không có phản hồi: hệ thống có thể đã nhận báo cáo cùng hình này, và sẽ không bao giờ có hình. Bạn vẫn muốn xoá?';

/** The same when the user wants it. Of photos that the server may know by name it would miss the files. */
export async function deletePhotosOfReport(photos: PhotoInfo[]): Promise<boolean> {
  const unsent = photos.filter(({ dataUpload }) => dataUpload !== 1);
  const named = await Promise.all(unsent.map(({ photoDate, ...of }) => mayHaveArrived({ ...of, workDate: photoDate })));
  const mayGo = !named.includes(true) || (await confirm('Chú ý', question, 'Xoá', 'Không'));
  return mayGo && removePhotos(photos);
}
