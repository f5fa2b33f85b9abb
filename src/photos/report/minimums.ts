import type { PhotoInfo } from '@/core/state/types';
import { groupsOf, type PhotoGroup, type PhotoSettings, typeOf } from './groups';

type Typed = Pick<PhotoInfo, 'photoType'>;

/** The photos whose type contains a text. */
export const photosWith = <Photo extends Typed>(photos: Photo[], text: string) =>
  photos.filter(({ photoType }) => photoType?.includes(text));

/** The photos of a group, or of the whole report without one. */
export interface Count {
  group?: PhotoGroup;
  taken: number;
  needed: number;
}

export const isShort = ({ taken, needed }: Count) => taken < needed;

export const countGroups = (groups: PhotoGroup[], photos: Typed[], category?: string) =>
  groups.map((group) => ({
    group,
    taken: photosWith(photos, typeOf(group, category)).length,
    needed: Number(group.numberIMG ?? 0),
  }));

/**
 * What a report's photos lack by its settings: a number of photos that are not sent yet, or the minimum of each group.
 * Settings without `image` ask for nothing.
 */
export function missingPhotos(
  { isConstraint, image, ImageByList }: PhotoSettings,
  photos: Pick<PhotoInfo, 'photoType' | 'dataUpload'>[],
  category?: string,
): Count[] {
  if (isConstraint !== 1 || image === undefined) return [];
  if (!image) return countGroups(groupsOf(ImageByList, category), photos, category).filter(isShort);
  const taken = photos.filter(({ dataUpload }) => dataUpload !== 1).length;
  return taken < image ? [{ taken, needed: image }] : [];
}

/** Asks for what is missing; reports put a full stop or `countOf` behind it. */
export const askFor = ({ group, needed }: Count, what = group?.nameVN ?? 'báo cáo') =>
  `Vui lòng chụp ${needed} tấm hình cho ${what}`;

export const countOf = ({ taken, needed }: Count) => `.(${taken}/${needed})`;
