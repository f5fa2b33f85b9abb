import { type Flag, listIn, recordIn } from '@/core/format/read';
import type { MenuItem } from '@/core/state/types';

/** What is to be photographed, by the report's settings on the server. */
export interface PhotoGroup {
  code: string;
  name?: string;
  nameVN?: string;
  /** Stands before the minimum. */
  subName?: string;
  /** The least number of photos. */
  numberIMG?: number | null;
}

/** A list of groups, or such lists by a category. */
export type GroupSource = PhotoGroup[] | Record<string, PhotoGroup[] | undefined> | null | undefined;

export interface PhotoSettings {
  ImageByList?: GroupSource;
  /** On: each new photo also goes into the gallery, with the store and the time on it. */
  isDrawInfo?: Flag;
  /** On: the minimums below hold. */
  isConstraint?: Flag;
  /** How many photos the report needs that are not sent yet; 0: as many as each group says. */
  image?: Flag;
  /** On: photos are taken category by category; and then, on: by the groups of each. */
  isTakeByCate?: Flag;
  isTakeTemplate?: Flag;
  /** On: each category needs `image` photos. */
  imageByCate?: Flag;
}

export const photoSettings = ({ reportItem }: Partial<MenuItem>) => recordIn<PhotoSettings>(reportItem) ?? {};

/** The groups of a category, or of a list without categories. */
export const groupsOf = (source: GroupSource, category?: string): PhotoGroup[] =>
  listIn<PhotoGroup>(category ? recordIn(source)?.[category] : source) ?? [];

/** The type of the photos of a group, in a category if there is one. */
export const typeOf = ({ code }: PhotoGroup, category?: string) => (category ? `${code}_${category}` : code);
