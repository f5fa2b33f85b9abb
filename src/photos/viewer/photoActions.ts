import { onShareLocalFile } from '@/core/files/share';
import { alertToast, ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { files } from '@/platform/files';
import type { ShareOptions } from '@/platform/outside/types';
import { uuid } from '@/platform/uuid';
import { ownPath, photoAddress } from '@/storage/photos/address';
import { deletePhotoByPath } from '@/storage/photos/photoWrites';
import { sentOf } from '../grid/sent';
import { mayChange } from '../mayChange';
import { warningFor } from '../ownPhotos';
import { saveToAlbum } from '../saveToAlbum';
import { askBelow } from './AskSheet';

interface Shown {
  photoPath?: string | null;
}

/**
 * Returns the path of a photo's file. If the photo is not among the application's files, it is copied into the cache.
 */
async function fileOf({ photoPath }: Shown): Promise<string> {
  const own = ownPath(photoPath);
  if (own && (await files.exists(own))) return own;
  const address = own ? undefined : await photoAddress(photoPath);
  if (!address) throw new Error(`no photo ${photoPath}`);
  const path = `cache:${uuid()}.jpg`;
  await (address.startsWith('http') ? files.download(address, path) : files.keep(address, path));
  return path;
}

/** The files of photos, for other applications; the user is told when one of them cannot be read. */
export async function filesOf(photos: readonly Shown[]): Promise<string[] | undefined> {
  const paths: string[] = [];
  try {
    for (const photo of photos) paths.push(await fileOf(photo));
    return paths;
  } catch (error) {
    console.log(`share: ${error}`);
    await forget(paths);
    ToastError('Xảy ra lỗi khi tải lên hình ảnh!!!', 'Thông báo', 'top');
  }
}

const forget = async (paths: string[]) => {
  for (const path of paths) if (path.startsWith('cache:')) await files.remove(path);
};

/** Removes shared pictures that are still in the cache. */
export async function forgetShared() {
  const names = await files.list('cache:');
  await forget(names.filter((name) => /\.(jpe?g|png|gif)$/.test(name)).map((name) => `cache:${name}`));
}

export const messageWith = (message: string, paths: string[]): ShareOptions => ({
  title: 'Tin nhắn',
  message,
  ...(paths.length > 1 ? { urls: paths } : { url: paths[0] }),
});

/** Offers photos to other applications. */
export async function sharePhotos(photos: readonly Shown[], message = 'chia sẻ hình ảnh') {
  const paths = await filesOf(photos);
  if (!paths) return;
  await onShareLocalFile(messageWith(message, paths));
  // The other application may still be reading.
  setTimeout(() => void forget(paths), 10_000);
}

const addressOf = ({ photoPath }: Shown) => photoAddress(photoPath);

/**
 * Copies photos into the phone's gallery after the user confirms, and tells the outcome. `drawn` can replace the
 * pictures, for example by stamped ones. Returns false if the user cancels or refuses the permission.
 */
export async function savePhotos<Photo extends Shown>(
  photos: readonly Photo[],
  drawn: (photo: Photo) => Promise<string | undefined> = addressOf,
): Promise<boolean> {
  if (!(await askBelow({ title: 'Lưu hình', text: `Lưu ${photos.length} hình?`, yes: 'Lưu' }))) return false;
  alertToast('Đang tiến hành...');
  let failed = 0;
  for (const photo of photos) {
    try {
      const address = await drawn(photo);
      if (!address) throw new Error(`no photo ${photo.photoPath}`);
      if (!(await saveToAlbum(address))) return false;
    } catch (error) {
      console.log(`gallery: ${error}`);
      failed++;
    }
  }
  if (failed) {
    ToastError('Lưu ảnh không thành công!!!', photos.length > 1 ? `${failed}/${photos.length} hình` : undefined);
  } else ToastSuccess('Lưu ảnh thành công!!');
  return true;
}

type Deletable = Shown & Parameters<typeof sentOf>[0] & Parameters<typeof mayChange>[0][number];

/** Deletes photos with their files after the user confirms. Returns whether they are deleted. */
export async function deletePhotos(photos: readonly Deletable[]): Promise<boolean> {
  if (!mayChange(photos)) return false;
  const unsent = photos.filter((photo) => ownPath(photo.photoPath) && sentOf(photo) !== 'all').length;
  const warnings = [unsent && `${unsent} hình chưa gửi sẽ không còn gửi được.`, await warningFor(photos)];
  const text = [`Xoá ${photos.length} mục đã chọn?`, ...warnings].filter(Boolean).join('\n');
  if (!(await askBelow({ title: 'Xoá', text, yes: 'Xoá', isDangerous: true }))) return false;
  for (const { photoPath = null } of photos) {
    if (!(await deletePhotoByPath({ photoPath }))) {
      ToastError('Lỗi dữ liệu trong máy');
      return false;
    }
    const path = ownPath(photoPath);
    if (path) await files.remove(path);
  }
  ToastSuccess('Đã xoá hình ảnh!', 'Thông báo', 'top');
  return true;
}
