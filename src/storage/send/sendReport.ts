import { type ApiReply, isAccepted } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { QueryStringSql } from '../database';
import { photosOf } from '../photos/photoReads';
import { markRecordsSent } from '../photos/photoWrites';
import { once } from './once';
import { photoEntry } from './photoEntries';
import { PostFile } from './photoFiles';

/** The visit, and which of its reports is sent. */
export type ReportVisit = Partial<WorkInfo> & { reportId?: number | null };

/** How reports travel. */
export interface Way<Reply> {
  endpoint: Endpoint<Reply>;
  body: (visit: ReportVisit, data: unknown, photos: PhotoInfo[]) => object;
}

export interface ReportSend<Reply = ApiReply> {
  visit: ReportVisit;
  /** What the report says, as it travels. */
  data: unknown;
  /** Marks the rows that the data was made of; see `readReport`. */
  markSent?: () => Promise<unknown>;
  /** The photos whose records go along; the report's unsent ones without verifications unless given. */
  photos?: PhotoInfo[];
  /** The common upload of reports unless set. */
  way?: Way<Reply>;
  /** False: the task of the store stays open. */
  task?: false;
  /** False: the caller starts the photo files. */
  files?: false;
}

export const commonUpload: Way<ApiReply> = {
  endpoint: {
    method: 'POST',
    address: 'upload/uploadraw',
    failure: { statusId: 500, messager: 'Lỗi kết nối api' },
  },
  body: ({ shopId, workDate, reportId }, data, photos) => ({
    shopId,
    reportDate: workDate,
    reportId,
    jsonData: JSON.stringify(data),
    jsonPhoto: JSON.stringify(photos.map(photoEntry)),
  }),
};

/**
 * Sends a report. Once the server has accepted it, exactly what it carried is marked as sent, the store's task is done,
 * and the photo files start. Answers the server's reply, or the failure of the way.
 */
export async function sendReport<Reply = ApiReply>(report: ReportSend<Reply>): Promise<Reply> {
  const { visit, data, markSent, task = true, files = true } = report;
  const way = report.way ?? (commonUpload as unknown as Way<Reply>);
  const photos = report.photos ?? (await unsentPhotos(visit));
  const reply = await sendOnce(way, visit, data, photos);
  if (!isAccepted(way.endpoint, reply)) return reply;
  await markSent?.();
  await markRecordsSent(photos);
  if (task) await markTaskDone(visit);
  if (files) await PostFile();
  return reply;
}

const unsentPhotos = ({ shopId, workDate, reportId }: ReportVisit) =>
  photosOf({ shopId, photoDate: workDate, reportId, unsent: 'record', verification: false });

export const markTaskDone = ({ shopId, reportId }: ReportVisit) =>
  QueryStringSql('UPDATE taskList SET taskDone = 1 WHERE shopId = ? AND reportId = ?', [
    shopId ?? null,
    reportId ?? null,
  ]);

/** A report that is on its way already does not travel again: its second sender gets the same reply. */
function sendOnce<Reply>(way: Way<Reply>, visit: ReportVisit, data: unknown, photos: PhotoInfo[]): Promise<Reply> {
  const { shopId, workDate, reportId } = visit;
  const pictures = photos.map(({ id, photoPath }) => [id, photoPath]);
  const what = JSON.stringify([way.endpoint.address, shopId, workDate, reportId, data, pictures]);
  return once(what, () => request(way.endpoint, { body: way.body(visit, data, photos) })).outcome;
}
