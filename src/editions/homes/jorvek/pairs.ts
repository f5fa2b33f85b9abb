import { dayjs } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { takenAt } from '@/storage/photos/photoReads';

/** A check-in with its check-out. */
export interface AttendancePair {
  photoId: number;
  /** The time between check-in and check-out, as HH:mm:ss. Empty when a time can't be read. */
  totalTime: string;
  dataAtt: (PhotoInfo & { titleImage: string })[];
}

const titled = (mark: PhotoInfo) => ({ ...mark, titleImage: Number(mark.photoType) % 2 ? 'Check OUT' : 'Check IN' });

/** Pairs the marks of a store, which come in their order. A check-in without a check-out is left out. */
export const attendancePairs = (marks: PhotoInfo[]): AttendancePair[] =>
  marks.flatMap((start, index) => {
    const end = marks[index + 1];
    if (index % 2 || !end?.photoFullTime) return [];
    const totalTime = dayjs('2000-01-01')
      .add(takenAt(end).diff(takenAt(start)))
      .format('HH:mm:ss');
    return [{ photoId: start.id, totalTime, dataAtt: [titled(start), titled(end)] }];
  });
