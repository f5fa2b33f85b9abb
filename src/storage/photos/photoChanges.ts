import { listeners } from '@/platform/listeners';
import { within } from '@/platform/within';
import type { ReportOfDay } from '../send/underway';
import type { PhotoTemplate } from './newPhoto';

/** Tells whenever a photo has come, gone, or changed its state: whoever shows photos reads them again. */
export const photoChanges = listeners<void>();

interface Taking {
  photo: PhotoTemplate;
  /** What the camera answers. */
  shot: Promise<unknown>;
  work: Promise<unknown>;
}

const writing = new Set<Taking>();

/** Notes that pictures are taken, and that their photos are still being written. */
export function writingPhotos<Shot, Result>(
  photo: PhotoTemplate,
  shot: Promise<Shot>,
  write: (shot: Shot) => Promise<Result>,
): Promise<Result> {
  const work = shot.then(write);
  const note = { photo, shot, work };
  writing.add(note);
  return work.finally(() => writing.delete(note));
}

/** Milliseconds. Whoever sends has left the camera: it answers soon, or has been forgotten by the phone. */
const patience = 30_000;

async function written(note: Taking) {
  await within(patience, note.shot).catch(() => writing.delete(note));
  if (writing.has(note)) await note.work;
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
  await Promise.allSettled(own.map(written));
}
