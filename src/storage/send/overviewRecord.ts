import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_UPLOAD_PHOTODATA } from '@/editions/config';
import { fileNameOf } from '../photos/address';
import type { PhotoTemplate } from '../photos/newPhoto';
import { photosOf } from '../photos/photoReads';
import { markRecordSent } from '../photos/photoWrites';
import { once } from './once';

const overview: Endpoint<UploadReply> = { method: 'POST', address: URL_UPLOAD_PHOTODATA, failure: { status: 0 } };

/** Registers a store's overview photo, which the server requires before the file. Returns whether it is registered. */
export const uploadPhotoData = (photo: PhotoTemplate): Promise<boolean> =>
  once(`overview ${photo.photoPath}`, async () => {
    const [row] = await photosOf({ photoPath: photo.photoPath });
    if (row?.dataUpload === 1) return true;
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
    const isNoted = isAccepted(overview, reply) && textOf(reply) === 'Đã lưu';
    if (isNoted) await markRecordSent(photo);
    return isNoted;
  }).outcome;
