import { alertError, alertNotify } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { type Delivery, deliver } from '@/core/request/ask';
import type { ApiReply } from '@/core/request/reply';
import type { AnyReply, Endpoint } from '@/core/request/request';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import type { Statement } from '@/platform/sqlite';
import { valuesOf, write } from '../database/rows';
import { photoChanges, photosWritten } from '../photos/photoChanges';
import { photosOf } from '../photos/photoReads';
import { markingRecordsSent } from '../photos/photoWrites';
import { taskList } from '../tables';
import { mayHaveArrived, noteDeparture, noteReturn, notingAcceptance } from '../visits/reportState';
import { naming } from './namedPhotos';
import { once } from './once';
import { photoEntry } from './photoEntries';
import { PostFile } from './photoFiles';
import { whileUnderway } from './underway';

/** The visit, and which of its reports is sent. */
export type ReportVisit = Partial<WorkInfo> & { reportId?: number | null };

/** How the user is told the text of the server's answer. */
export interface Told {
  accepted?: (text: string) => unknown;
  refused?: (text: string) => unknown;
}
export const byToast: Told = { accepted: (text) => ToastSuccess(text), refused: (text) => ToastError(text) };
export const atTop: Told = {
  accepted: (text) => ToastSuccess(text, 'Thông báo', 'top'),
  refused: (text) => ToastError(text, 'Lỗi dữ liệu', 'top'),
};
export const asNotice: Told = {
  accepted: (text) => ToastSuccess(text, 'Thông báo', 'top'),
  refused: (text) => ToastError(text, 'Thông báo', 'top'),
};
export const byDialog: Told = { accepted: alertNotify, refused: alertError };

/** How a kind of report is sent, and what happens after an acceptance. */
export interface Way<Reply extends AnyReply> {
  endpoint: Endpoint<Reply>;
  body: (visit: ReportVisit, data: unknown, photos: PhotoInfo[]) => object;
  /** Without it the user is told nothing. */
  told?: Told;
  /** Whether an accepted reply finishes the report. If not, nothing is marked as sent. */
  isFinal?: (reply: Reply) => boolean;
  /** The new text of the store's task, which otherwise keeps its own. With false, task and report stay open. */
  task?: string | false;
  /** With false the caller has to send the photo files. */
  files?: false;
}

/** What one send of a report carries. */
export interface Load {
  /** The report's data as it is sent. */
  data: unknown;
  /** Statements that mark the sent rows (see `readReport`), and whatever else has to change with them. */
  markSent?: () => Statement[];
  /** The photos whose records are sent along. Default: the report's unsent photos, except verification photos. */
  photos?: PhotoInfo[];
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
 * Sends a report, which can't be changed until the answer is processed. `load` reads it once all its photos are saved.
 * After an acceptance, exactly what was sent is marked as sent, the store's task is done, and the photo files follow.
 * Never throws.
 */
export const sendReport = <Reply extends AnyReply>(
  way: Way<Reply>,
  visit: ReportVisit,
  load: () => Promise<Load> | Load,
): Promise<Delivery<Reply>> =>
  whileUnderway(visit, async () => {
    const outcome = await carry(way, visit, load).catch(localFault<Reply>);
    const { accepted, refused } = way.told ?? {};
    (outcome.isAccepted ? accepted : refused)?.(outcome.text);
    return outcome;
  });

async function carry<Reply extends AnyReply>(way: Way<Reply>, visit: ReportVisit, load: () => Promise<Load> | Load) {
  const { isFinal = () => true, task, files = true } = way;
  await photosWritten(visit);
  // An earlier send may have arrived, whatever becomes of this one.
  const mayBeThere = await mayHaveArrived(visit);
  await noteDeparture(visit);
  const { data, markSent, photos = await unsentPhotos(visit) } = await load();
  const outcome = await sendOnce(way, visit, data, photos);
  const { isAccepted, isLost, reply } = outcome;
  if (!isAccepted && !mayBeThere && !isLost) await noteReturn(visit);
  if (!isAccepted || !isFinal(reply)) return outcome;
  // A single write: if the application ends now, no part of the report may stay unsent while the report is closed.
  await write(taskList, () => [
    ...(markSent?.() ?? []),
    ...markingRecordsSent(photos),
    ...(task === false ? [] : finishing(visit, task)),
  ]);
  photoChanges.tell();
  if (files) await PostFile();
  return outcome;
}

/** The outcome of a fault on the phone: nothing was sent. */
function localFault<Reply extends AnyReply>(error: Error): Delivery<Reply> {
  console.log(`report: ${error.message}`);
  const text = 'Lỗi dữ liệu trong máy';
  return { isAccepted: false, isLost: false, text, reply: { statusId: 0, messager: text } as object as Reply };
}

const unsentPhotos = ({ shopId, workDate, reportId }: ReportVisit) =>
  photosOf({ shopId, photoDate: workDate, reportId, unsent: 'record', verification: false });

export const finishing = (visit: ReportVisit, text?: string): Statement[] => [
  ...notingAcceptance(visit),
  {
    sql: 'UPDATE taskList SET taskDone = 1, taskAlter = IFNULL(?, taskAlter) WHERE shopId = ? AND reportId = ?',
    params: valuesOf([text, visit.shopId, visit.reportId]),
  },
];

/** Closes a report of which the server has everything, and marks the store's task as done. */
export const finishReport = (visit: ReportVisit) => write(taskList, () => finishing(visit));

/** Sends a report. If the same one is already being sent, both callers get its reply. */
function sendOnce<Reply extends AnyReply>(
  way: Way<Reply>,
  visit: ReportVisit,
  data: unknown,
  photos: PhotoInfo[],
): Promise<Delivery<Reply>> {
  const { shopId, workDate, reportId } = visit;
  const pictures = photos.map(({ id, photoPath }) => [id, photoPath]);
  const what = JSON.stringify([way.endpoint.address, shopId, workDate, reportId, data, pictures]);
  const send = () => deliver(way.endpoint, { body: way.body(visit, data, photos) });
  return once(what, () => naming(photos, send)).outcome;
}
