import type { Employee } from '@/core/session/record';
import type { ShopInfo } from '@/core/state/types';
import type { Picture } from '@/photos/drawing/picture';
import { StampLines, stampLines, Watermark } from '@/photos/drawing/Stamp';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { takenAt } from '@/storage/photos/photoReads';

export interface CaptionTexts {
  photo: PhotoTemplate;
  store: Partial<ShopInfo> | null;
  user: Partial<Employee>;
}

/** Draws who checked in or out, where and when, over an attendance photo. Its units are the pixels of the photo. */
export const Caption = ({ picture, texts }: { picture: Picture; texts: CaptionTexts }) => (
  <>
    <Watermark picture={picture} />
    <StampLines lines={stampLines(texts.store ?? {})} size={10} picture={picture} place="top right" />
    <StampLines lines={markLines(texts)} size={10} picture={picture} place="bottom left" />
  </>
);

function markLines({ photo, user }: Omit<CaptionTexts, 'store'>): string[] {
  const kind = Number(photo.photoType) % 2 ? 'CHECK OUT' : 'CHECKIN';
  const time = takenAt(photo).format('DD/MM/YYYY, h:mm:ss A');
  return [`${kind}_${time}`, `[${user.employeeCode ?? ''}] ${user.employeeName ?? ''}`];
}
