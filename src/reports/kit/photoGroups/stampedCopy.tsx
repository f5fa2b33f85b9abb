import { dayjs } from '@/core/format/dates';
import { phrase, reasonOf } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import type { ShopInfo } from '@/core/state/types';
import { compose } from '@/photos/drawing/compose';
import { pictureOf } from '@/photos/drawing/picture';
import { StampLines } from '@/photos/drawing/Stamp';
import { saveToAlbum } from '@/photos/saveToAlbum';

interface Place {
  shop: Partial<ShopInfo> | null;
  /** The report's title. */
  title: string | null | undefined;
}

/** Saves a copy of a photo into the phone's gallery, with the store and the time on it; the photo stays as it is. */
export async function saveStampedCopy(photoPath: string | undefined, { shop, title }: Place): Promise<void> {
  const picture = await pictureOf(photoPath);
  if (!picture) return;
  const place = [phrase`${shop?.shopName} - ${shop?.shopCode}`, shop?.address ?? ''];
  const time = `${title ?? ''} || ${dayjs().format('YYYY-MM-DD HH:mm:ss')}`;
  const stamp = (
    <>
      <StampLines picture={picture} size={7} lines={place} />
      <StampLines picture={picture} size={7} lines={[time]} place="bottom left" />
    </>
  );
  try {
    await saveToAlbum(await compose(picture, stamp, 0.8));
  } catch (error) {
    ToastError(`Lỗi, Ứng dụng chưa được cấp quyền : ${reasonOf(error)}`);
  }
}
