import { listeners } from '@/platform/listeners';
import type { ReportOfDay } from '../send/underway';
import type { PhotoTemplate } from './newPhoto';

/** Tells whenever a photo has come, gone, or changed its state: whoever shows photos reads them again. */
export const photoChanges = listeners<void>();

const writing = new Set<{ photo: PhotoTemplate; work: Promise<unknown> }>();

/** Notes that a picture is taken, and that its photo is still being written. */
export function writingPhoto<Result>(photo: PhotoTemplate, work: Promise<Result>): Promise<Result> {
  const note = { photo, work };
  writing.add(note);
  return work.finally(() => writing.delete(note));
}

/**
 * Ends when all pictures that were taken for a report are kept: none must stay behind when it goes. Without a day those
 * of all days count.
 */
export async function photosWritten({ shopId, reportId, workDate }: ReportOfDay): Promise<void> {
  const own = [...writing].filter(
    ({ photo: { photoDate, ...photo } }) =>
      photo.shopId === shopId && photo.reportId === reportId && photoDate === (workDate ?? photoDate),
  );
  await Promise.allSettled(own.map(({ work }) => work));
}
