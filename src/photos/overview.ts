import { ToastError } from '@/core/overlay/toasts';
import type { ShopInfo } from '@/core/state/types';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { InsertPhotosItem, UpdateUrlPhotosShop } from '@/storage/photos/photoWrites';
import { uploadPhotoData } from '@/storage/send/overviewRecord';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';

type Store = Partial<ShopInfo>;

/**
 * Saves and sends the overview photo of a store. Returns the store with its new picture, or undefined after a failure.
 */
export async function sendOverview<Shop extends Store>(photo: PhotoTemplate, store: Shop): Promise<Shop | undefined> {
  if (!(await InsertPhotosItem(photo))) return void ToastError('Lỗi dữ liệu trong máy');
  if (!(await uploadPhotoData(photo))) return notSent('hình ảnh');
  const accepted = await new Promise((told) => {
    void uploadAllDataPhoto(
      [photo],
      () => told(true),
      () => told(false),
    );
  });
  if (!accepted) return notSent('File hình ảnh');
  // A store without a position gets that of the photo.
  const { latitude, longitude } = store.latitude && store.longitude ? store : photo;
  await UpdateUrlPhotosShop(photo.shopId, photo.photoPath, latitude, longitude);
  return { ...store, imageUrl: photo.photoPath, latitude, longitude };
}

const notSent = (what: string) =>
  void ToastError(`Gửi ${what} photo overview không thành công. Vui lòng bấm nút refresh trên tấm hình để gửi lại.`);
