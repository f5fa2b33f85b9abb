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
  /** 1: each new photo also goes into the gallery, with the store and the time on it. */
  isDrawInfo?: number;
  /** 1: the minimums below hold. */
  isConstraint?: number;
  /** How many photos the report needs that are not sent yet; 0: as many as each group says. */
  image?: number;
}

/** A JSON text of the server; the other value when it is none. */
export function parsed<Value>(text: string | null | undefined, otherwise: Value): Value {
  try {
    return JSON.parse(text || 'null') ?? otherwise;
  } catch {
    return otherwise;
  }
}

export const photoSettings = ({ reportItem }: Partial<MenuItem>) => parsed<PhotoSettings>(reportItem, {});

/** The groups of a category, or of a list without categories. */
export function groupsOf(source: GroupSource, category?: string): PhotoGroup[] {
  const found = category ? (source as Record<string, PhotoGroup[]> | null | undefined)?.[category] : source;
  return Array.isArray(found) ? found : [];
}

/** The type of the photos of a group, in a category if there is one. */
export const typeOf = ({ code }: PhotoGroup, category?: string) => (category ? `${code}_${category}` : code);
