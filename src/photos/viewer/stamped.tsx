import type { PhotoInfo } from '@/core/state/types';
import { compose } from '../drawing/compose';
import { pictureOf } from '../drawing/picture';
import { Stamp, type StampTexts } from '../drawing/Stamp';

/** Any row with a photo; the viewer's texts say where and when it was taken. */
export interface ViewerPhoto extends Partial<Pick<PhotoInfo, 'photoPath' | 'reportId' | 'dataUpload' | 'fileUpload'>> {
  titleView?: string | null;
  nameView?: string | null;
  codeView?: string | null;
  timeView?: string | null;
  PhotoID?: unknown;
}

export const stampTexts = ({ titleView, nameView, codeView, timeView }: ViewerPhoto): StampTexts => ({
  address: titleView,
  shopName: nameView,
  shopCode: codeView,
  time: timeView,
});

/** The address of a copy with the texts on it. */
export async function stampedAddress(photo: ViewerPhoto) {
  const picture = await pictureOf(photo.photoPath);
  return picture ? compose(picture, <Stamp picture={picture} texts={stampTexts(photo)} />) : undefined;
}
