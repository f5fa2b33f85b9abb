import { ToastError } from '@/core/overlay/toasts';
import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { ShopInfo } from '@/core/state/types';
import { URL_UPLOAD_PHOTODATA } from '@/editions/config';
import { fileNameOf } from '@/storage/photos/address';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { InsertPhotosItem, markRecordSent, UpdateUrlPhotosShop } from '@/storage/photos/photoWrites';
import { uploadAllDataPhoto } from '@/storage/send/photoFiles';

const overview: Endpoint<UploadReply> = { method: 'POST', address: URL_UPLOAD_PHOTODATA, failure: { status: 0 } };

/** Tells the server about a store's overview photo, whose file follows; answers whether it has noted it. */
export async function uploadPhotoData(photo: PhotoTemplate): Promise<boolean> {
  const reply = await request(overview, {
    body: {
      ShopId: photo.shopId,
      PhotoName: fileNameOf(photo.photoPath),
      Latitude: photo.latitude,
      Longitude: photo.longitude,
      Accuracy: 8,
      ReportType: photo.reportId,
      PhotoTime: String(photo.photoTime),
      PhotoType: photo.photoType,
      PhotoDate: photo.photoDate,
      PhotoDesc: 'Overview',
      Guid: photo.guid || 'x',
      Tag: 'x',
      GpsAddress: 'x',
      WorkStatus: photo.workStatus,
      DataLocation: photo.dataLocation,
    },
  });
  return isAccepted(overview, reply) && textOf(reply) === 'Đã lưu';
}

type Store = Partial<ShopInfo>;

/** Keeps and sends the overview photo of a store; answers the store with its new picture once the server has it. */
export async function sendOverview<Shop extends Store>(photo: PhotoTemplate, store: Shop): Promise<Shop | undefined> {
  if (!(await InsertPhotosItem(photo))) return void ToastError('Lỗi dữ liệu trong máy');
  if (!(await uploadPhotoData(photo))) return notSent('hình ảnh');
  await markRecordSent(photo);
  const accepted = await new Promise((told) => {
    void uploadAllDataPhoto(
      [photo],
      () => told(true),
      () => told(false),
    );
  });
  if (!accepted) return notSent('File hình ảnh');
  // The photo's position serves a store that has none.
  const { latitude, longitude } = store.latitude && store.longitude ? store : photo;
  await UpdateUrlPhotosShop(photo.shopId, photo.photoPath, latitude, longitude);
  return { ...store, imageUrl: photo.photoPath, latitude, longitude };
}

const notSent = (what: string) =>
  void ToastError(`Gửi ${what} photo overview không thành công. Vui lòng bấm nút refresh trên tấm hình để gửi lại.`);
