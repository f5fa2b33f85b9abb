import type { PhotoInfo } from '@/core/state/types';
import { type PhotoGroup, typeOf } from './groups';

type Counted = Pick<PhotoInfo, 'photoType'> & Partial<Pick<PhotoInfo, 'dataUpload'>>;

/** The ways in which the type of a photo can name its category or group. */
const comparisons = {
  contains: (type: string, text: string) => type.includes(text),
  is: (type: string, text: string) => type === text,
  begins: (type: string, text: string) => type.startsWith(text),
  /** The category follows the code of any group. */
  inGroups: (type: string, category: string) => type.includes(`_${category}`),
};

/** A part of a report; its photos have the key in their types. */
export interface PhotoCategory {
  key: string;
  name?: string | null;
}

/** Which photos are needed, in a category or in the whole report. */
export interface PhotoRule {
  category?: PhotoCategory;
  /** Each group has its own minimum. Without groups, `least` photos are needed in total. */
  groups?: readonly PhotoGroup[];
  least?: number | null;
  by?: keyof typeof comparisons;
  /** Photos that were sent earlier do not count. */
  isUnsentOnly?: boolean;
}

export interface Count {
  category?: PhotoCategory;
  group?: PhotoGroup;
  taken: number;
  needed: number;
}

export const isShort = ({ taken, needed }: Count) => taken < needed;

/** The photos whose type contains a text. */
export const photosWith = <Photo extends Counted>(photos: readonly Photo[], text: string) =>
  photos.filter(({ photoType }) => photoType?.includes(text));

export function countPhotos(photos: readonly Counted[], rule: PhotoRule): Count[] {
  const { category, groups = [undefined], least, by = 'contains', isUnsentOnly } = rule;
  const belongs = comparisons[by];
  return groups.map((group) => {
    const text = group ? typeOf(group, category?.key) : (category?.key ?? '');
    const own = photos.filter(
      ({ photoType, dataUpload }) => belongs(photoType ?? '', text) && !(isUnsentOnly && dataUpload === 1),
    );
    return { category, group, taken: own.length, needed: Number(group ? group.numberIMG : least) || 0 };
  });
}

/** What is still to be photographed. */
export const missingPhotos = (photos: readonly Counted[], rule: PhotoRule) => countPhotos(photos, rule).filter(isShort);

/** The text that asks for missing photos, without punctuation at its end. */
export const askFor = ({ category, group, needed }: Count) =>
  `Vui lòng chụp ${needed} tấm hình cho ${group?.nameVN ?? category?.name ?? 'báo cáo'}`;

export const countOf = ({ taken, needed }: Count) => `.(${taken}/${needed})`;
