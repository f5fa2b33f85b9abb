import { groupsOf, type PhotoSettings } from '@/photos/report/groups';
import { countPhotos } from '@/photos/report/minimums';
import type { TargetCategory } from '@/storage/display/DisplayContext';

/** How much of something a report needs, and how much is done. */
export interface Line {
  name: string | null | undefined;
  done: number;
  needed: number;
}

export interface Checklist {
  categories: Line[];
  photos: Line[];
}

type Photos = Parameters<typeof countPhotos>[0];

/** Counts the products of each category and the photos of each group. */
export const checklistOf = (
  categories: readonly TargetCategory[],
  photos: Photos,
  { ImageByList }: PhotoSettings,
): Checklist => ({
  categories: categories.map(({ categoryName, countInput, totalRow }) => ({
    name: categoryName,
    done: countInput,
    needed: totalRow,
  })),
  photos: countPhotos(photos, { groups: groupsOf(ImageByList) }).map(({ group, taken, needed }) => ({
    name: group?.nameVN,
    done: taken,
    needed,
  })),
});

export const isShort = ({ done, needed }: Line) => done < needed;

export const isComplete = ({ categories, photos }: Checklist) => ![...categories, ...photos].some(isShort);
