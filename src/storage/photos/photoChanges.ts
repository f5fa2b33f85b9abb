import { confirm } from '@/core/overlay/dialogs';
import { listeners } from '@/platform/listeners';
import { within } from '@/platform/within';
import type { ReportOfDay } from '../send/underway';
import type { PhotoTemplate } from './newPhoto';

/** Tells whenever a photo has come, gone, or changed its state: whoever shows photos reads them again. */
export const photoChanges = listeners<void>();

interface Taking {
  photo: PhotoTemplate;
  /** What the camera or the library answers. */
  shot: Promise<unknown>;
  isOfLibrary: boolean;
  work: Promise<unknown>;
}

const writing = new Set<Taking>();

/** Notes that pictures are taken, and that their photos are still being written. */
export function writingPhotos<Shot, Result>(
  photo: PhotoTemplate,
  shot: Promise<Shot>,
  write: (shot: Shot) => Promise<Result>,
  isOfLibrary = false,
): Promise<Result> {
  const work = shot.then(write);
  const note = { photo, shot, isOfLibrary, work };
  writing.add(note);
  return work.finally(() => writing.delete(note));
}

/** Milliseconds. Whoever sends has left the camera: it answers soon, or has been forgotten by the phone. */
const patience = 30_000;

const stillLoading = 'Hình chọn từ thư viện vẫn chưa tải xong. Tiếp tục mà không có các hình này?';

/**
 * Ends when all pictures that were taken for a report are kept: none must stay behind when it goes. Without a day those
 * of all days count.
 */
export async function photosWritten(report: ReportOfDay): Promise<void> {
  const { shopId, reportId, workDate } = report;
  const own = [...writing].filter(
    ({ photo: { photoDate, ...photo } }) =>
      photo.shopId === shopId && photo.reportId === reportId && photoDate === (workDate ?? photoDate),
  );
  const late = new Set<Taking>();
  const arrival = (note: Taking) => Promise.allSettled([note.shot]).then(() => late.delete(note));
  await Promise.all(own.map((note) => within(patience, arrival(note)).catch(() => late.add(note))));
  // Many pictures, or those that lie in the cloud, take longer: only the user knows whether they belong to it.
  const isPartMissing = [...late].some(({ isOfLibrary }) => isOfLibrary);
  if (isPartMissing && !(await confirm('Chú ý', stillLoading, 'Tiếp tục', 'Chờ thêm'))) return photosWritten(report);
  // Those that came while the question stood are not late any more: they go along.
  for (const note of late) writing.delete(note);
  await Promise.allSettled(own.filter((note) => writing.has(note)).map(({ work }) => work));
}
