import { dayjs, today } from '@/core/format/dates';
import { isAccepted, textOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_UPLOAD_EVIDENT } from '@/editions/config';
import { photosOf } from '../photos/photoReads';
import { photoRecord } from '../send/photoEntries';
import { uploadAllDataPhoto } from '../send/photoFiles';

/** Which photos prove the sales of a store's month: those of a product, or those of none. */
export interface EvidenceOf {
  shopId: number;
  productId?: number | null;
  productName?: string | null;
  year: number;
  /** January is 1. */
  month: number;
}

const evident: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_EVIDENT,
  failure: (error) => ({ status: 0, messeger: String(error) }),
};

/** The evidence whose files the server does not have. */
export async function getPhotoEvident({ shopId, productId, productName }: Omit<EvidenceOf, 'year' | 'month'>) {
  const photoType = productId ? `EVIDENT_${productName}` : 'EVIDENT_FULL';
  const photos = await photosOf({ reportId: 0, shopId, photoType, unsent: 'file' });
  return photos.filter(({ photoPath }) => photoPath !== 'undefined');
}

/** Registers the evidence of a month; `count` hears how many photos the server took. Their files go by `uploadPhoto`. */
export async function uploadEvident(
  filter: EvidenceOf,
  tell: (text: string) => unknown,
  count: (photos: number) => unknown,
): Promise<void> {
  const photos = await getPhotoEvident(filter);
  if (!photos.length) {
    tell('Hình ảnh xác minh số bán đã được gửi hết');
    return;
  }
  const photoDate = dayjs(new Date(filter.year, filter.month - 1)).format('YYYYMMDD');
  const records = photos.map((photo) => ({ ...photoRecord(photo, photo.accuracy), photoDate }));
  const reply = await request(evident, { body: { WorkDate: String(today()), Photos: JSON.stringify(records) } });
  tell(textOf(reply));
  if (reply.status) count(isAccepted(evident, reply) ? photos.length : 0);
}

export const uploadPhoto = async (filter: EvidenceOf) => uploadAllDataPhoto(await getPhotoEvident(filter));
