import { dayjs } from '@/core/format/dates';
import type { PhotoInfo } from '@/core/state/types';
import { takenAt } from '@/storage/photos/photoReads';

/** A check-in with its check-out. */
export interface AttendancePair {
  photoId: number;
  /** From one to the other, as HH:mm:ss; nothing when a time can't be read. */
  totalTime: string;
  dataAtt: (PhotoInfo & { titleImage: string })[];
}

const titled = (mark: PhotoInfo) => ({ ...mark, titleImage: Number(mark.photoType) % 2 ? 'Check OUT' : 'Check IN' });

/** The marks of a store come in their order; who is still there has no pair yet. */
export const attendancePairs = (marks: PhotoInfo[]): AttendancePair[] =>
  marks.flatMap((start, index) => {
    const end = marks[index + 1];
    if (index % 2 || !end?.photoFullTime) return [];
    const totalTime = dayjs('2000-01-01')
      .add(takenAt(end).diff(takenAt(start)))
      .format('HH:mm:ss');
    return [{ photoId: start.id, totalTime, dataAtt: [titled(start), titled(end)] }];
  });
