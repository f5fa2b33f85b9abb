import type { Check } from '@/core/checks/checks';
import type { MenuItem, PhotoInfo, ShopInfo, WorkInfo } from '@/core/state/types';
import type { StoreSettings } from '@/storage/visits/storeSettings';

/** The mark that the user is about to take. */
export interface MarkStep {
  /** Its place in the visit: even ones are check-ins. */
  markIndex: number;
  /** Those taken before it. */
  marks: PhotoInfo[];
  store: Partial<ShopInfo>;
  visit: Partial<WorkInfo>;
  settings: StoreSettings;
  openReport: (row: MenuItem) => unknown;
  /** Shows what is to be done before the check-out. */
  showTasks: (tasks: MenuItem[]) => unknown;
}

export type MarkCheck = Check<MarkStep>;

/** How many marks a visit has; two where the store does not say. */
export const marksInVisit = ({ numberAtt }: StoreSettings) => numberAtt || 2;

/** Not always the one after the last: a mark that never left an earlier phone is missing on this one. */
export const firstFree = (marks: PhotoInfo[], most: number) =>
  Array.from({ length: most }, (_, markIndex) => markIndex).find(
    (markIndex) => !marks.some(({ photoType }) => Number(photoType) === markIndex),
  );

export const isLastMark = ({ markIndex, settings }: MarkStep) => markIndex === marksInVisit(settings) - 1;
