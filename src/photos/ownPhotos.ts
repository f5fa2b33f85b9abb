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

const isSent =
  'Báo cáo đã gửi cùng hình này, nhưng hình chưa tải lên xong. Nếu xoá, hệ thống sẽ không bao giờ có hình. Bạn vẫn muốn xoá?';
const mayBeSent =
  'Lần gửi trước không có phản hồi: hệ thống có thể đã nhận báo cáo cùng hình này, và sẽ không bao giờ có hình. Bạn vẫn muốn xoá?';

/** What the user is asked before a photo goes whose file the server waits for, or may. */
async function questionOf({ id }: PhotoInfo) {
  // Since it was picked out, its report may have gone.
  const [photo] = await photosOf({ id });
  if (photo?.dataUpload === 1) return photo.fileUpload !== 1 && isSent;
  return !!photo && (await mayBeNamed(photo)) && mayBeSent;
}

/** The same when the user wants it. Of photos that the server knows by name it would miss the files. */
export async function deletePhotosOfReport(photos: PhotoInfo[]): Promise<boolean> {
  if (!mayChange(photos)) return false;
  const question = (await Promise.all(photos.map(questionOf))).find(Boolean);
  const mayGo = !question || (await confirm('Chú ý', question, 'Xoá', 'Không'));
  return mayGo && removePhotos(photos);
}
