import type { PhotoInfo } from '@/core/state/types';
import { groupsOf, type PhotoGroup, type PhotoSettings, typeOf } from './groups';

type Typed = Pick<PhotoInfo, 'photoType'>;

/** The photos whose type contains a text. */
export const photosWith = <Photo extends Typed>(photos: Photo[], text: string) =>
  photos.filter(({ photoType }) => photoType?.includes(text));

/** Photos that are missing, of a group or of the whole report. */
export interface Shortfall {
  group?: PhotoGroup;
  taken: number;
  needed: number;
}

/** The groups that have fewer photos than they need. */
export const shortGroups = (groups: PhotoGroup[], photos: Typed[], category?: string): Shortfall[] =>
  groups
    .map((group) => ({
      group,
      taken: photosWith(photos, typeOf(group, category)).length,
      needed: Number(group.numberIMG ?? 0),
    }))
    .filter(({ taken, needed }) => taken < needed);

/**
 * What a report's photos lack by its settings: a number of photos that are not sent yet, or the minimum of each group.
 * Settings without `image` ask for nothing.
 */
export function missingPhotos(
  { isConstraint, image, ImageByList }: PhotoSettings,
  photos: Pick<PhotoInfo, 'photoType' | 'dataUpload'>[],
  category?: string,
): Shortfall[] {
  if (isConstraint !== 1 || image === undefined) return [];
  if (!image) return shortGroups(groupsOf(ImageByList, category), photos, category);
  const taken = photos.filter(({ dataUpload }) => dataUpload !== 1).length;
  return taken < image ? [{ taken, needed: image }] : [];
}

/** Asks for what is missing; reports put a full stop or `countOf` behind it. */
export const askFor = ({ group, needed }: Shortfall, what = group?.nameVN ?? 'báo cáo') =>
  `Vui lòng chụp ${needed} tấm hình cho ${what}`;

export const countOf = ({ taken, needed }: Shortfall) => `.(${taken}/${needed})`;
