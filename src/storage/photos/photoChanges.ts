import { confirm } from '@/core/overlay/dialogs';
import { listeners } from '@/platform/listeners';
import { within } from '@/platform/within';
import type { ReportOfDay } from '../send/underway';
import type { PhotoTemplate } from './newPhoto';

/** Tells views of photos to read them again, after a photo was added, deleted or marked. */
export const photoChanges = listeners<void>();

interface Taking {
  photo: PhotoTemplate;
  /** What the camera or the library returns. */
  shot: Promise<unknown>;
  isOfLibrary: boolean;
  work: Promise<unknown>;
}

const writing = new Set<Taking>();

/** Saves pictures as soon as the camera or the library returns them. `photosWritten` waits for that. */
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

/** Milliseconds. A user who sends has left the camera, so it returns soon or was forgotten by the phone. */
const patience = 30_000;

const stillLoading = 'Hình chọn từ thư viện vẫn chưa tải xong. Tiếp tục mà không có các hình này?';

/**
 * Waits until the pictures taken for a report are saved, so that none is missing when the report is sent. Without a
 * day, it waits for those of all days.
 */
export async function photosWritten(report: ReportOfDay): Promise<void> {
  const { shopId, reportId, workDate } = report;
  const own = [...writing].filter(
    ({ photo: { photoDate, ...photo } }) =>
      photo.shopId === shopId && photo.reportId === reportId && photoDate === (workDate ?? photoDate),
  );
  const late = new Set<Taking>();
  const arrival = (note: Taking) => note.shot.catch(() => undefined).then(() => late.delete(note));
  await Promise.all(own.map((note) => within(patience, arrival(note)).catch(() => late.add(note))));
  // Many pictures, or those from the cloud, take longer. Only the user knows whether the report needs them.
  const isPartMissing = [...late].some(({ isOfLibrary }) => isOfLibrary);
  if (isPartMissing && !(await confirm('Chú ý', stillLoading, 'Tiếp tục', 'Chờ thêm'))) return photosWritten(report);
  // Pictures that arrived during the question are not late any more, so they are sent with the report.
  for (const note of late) writing.delete(note);
  await Promise.all(own.filter((note) => writing.has(note)).map(({ work }) => work.catch(() => undefined)));
}
