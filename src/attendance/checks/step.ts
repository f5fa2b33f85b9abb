import type { Check } from '@/core/checks/checks';
import type { MenuItem, PhotoInfo, ShopInfo, WorkInfo } from '@/core/state/types';
import type { StoreSettings } from '@/storage/visits/storeSettings';

/** The mark that the user is about to take. */
export interface MarkStep {
  /** The index of the mark in the visit. Even ones are check-ins. */
  markIndex: number;
  /** The marks that were taken before. */
  marks: PhotoInfo[];
  store: Partial<ShopInfo>;
  visit: Partial<WorkInfo>;
  settings: StoreSettings;
  openReport: (row: MenuItem) => unknown;
  /** Shows what is to be done before the check-out. */
  showTasks: (tasks: MenuItem[]) => unknown;
}

export type MarkCheck = Check<MarkStep>;

/** The number of marks in a visit, 2 by default. */
export const marksInVisit = ({ numberAtt }: StoreSettings) => numberAtt || 2;

/**
 * Returns the index of the first missing mark, if any. Later marks may exist, because marks that were never sent from
 * an earlier phone are missing on this one.
 */
export const firstFree = (marks: PhotoInfo[], most: number) =>
  Array.from({ length: most }, (_, markIndex) => markIndex).find(
    (markIndex) => !marks.some(({ photoType }) => Number(photoType) === markIndex),
  );

export const isLastMark = ({ markIndex, settings }: MarkStep) => markIndex === marksInVisit(settings) - 1;
