import { type Flag, listIn, recordIn } from '@/core/format/read';
import type { MenuItem } from '@/core/state/types';

/** What is to be photographed, by the report's settings on the server. */
export interface PhotoGroup {
  code: string;
  name?: string;
  nameVN?: string;
  /** Shown before the minimum. */
  subName?: string;
  /** The least number of photos. */
  numberIMG?: number | null;
}

/** A list of groups, or a list for each category. */
export type GroupSource = PhotoGroup[] | Record<string, PhotoGroup[] | undefined> | null | undefined;

export interface PhotoSettings {
  ImageByList?: GroupSource;
  /** On: a copy of each new photo, with the store and the time on it, is saved in the phone's gallery. */
  isDrawInfo?: Flag;
  /** On: the report is refused while it has too few photos. */
  isConstraint?: Flag;
  /** How many unsent photos the report needs. 0: each group has its own minimum. */
  image?: Flag;
  /** On: photos are taken by category, and with `isTakeTemplate` by the groups of each category. */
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
