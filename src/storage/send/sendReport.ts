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
import { once } from './once';
import { photoEntry } from './photoEntries';
import { PostFile } from './photoFiles';
import { whileUnderway } from './underway';

/** The visit, and which of its reports is sent. */
export type ReportVisit = Partial<WorkInfo> & { reportId?: number | null };

/** How the user hears of the server's answer, by its text. */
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

/** How a kind of report travels, and what follows. */
export interface Way<Reply extends AnyReply> {
  endpoint: Endpoint<Reply>;
  body: (visit: ReportVisit, data: unknown, photos: PhotoInfo[]) => object;
  /** Nobody, unless given. */
  told?: Told;
  /** Some accepted replies do not finish a report: then nothing is marked. */
  isFinal?: (reply: Reply) => boolean;
  /** The new text of the store's task, which keeps its own unless given; false: the task stays open. */
  task?: string | false;
  /** False: the caller starts the photo files. */
  files?: false;
}

/** What one send of a report carries. */
export interface Load {
  /** What the report says, as it travels. */
  data: unknown;
  /** What marks the rows that the data was made of (see `readReport`), and what else changes with them. */
  markSent?: () => Statement[];
  /** The photos whose records go along; the report's unsent ones without verifications unless given. */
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
 * Sends a report, which stands still until the answer is dealt with. `load` reads it once all its photos are kept. When
 * the server has accepted it, exactly what it carried is marked as sent, the store's task is done, and the photo files
 * start. Never throws.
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
  // One write: whoever closes the application now must not find a part of it waiting in a report that is closed.
  await write(taskList, () => [
    ...(markSent?.() ?? []),
    ...markingRecordsSent(photos),
    ...(task === false ? [] : finishing(visit, task)),
  ]);
  photoChanges.tell();
  if (files) await PostFile();
  return outcome;
}

/** Replies of either spelling: nothing was sent. */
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

/** The server has all of a report: nothing of it waits any more, and the store's task is done. */
export const finishReport = (visit: ReportVisit) => write(taskList, () => finishing(visit));

/** A report that is on its way already does not travel again: its second sender gets the same reply. */
function sendOnce<Reply extends AnyReply>(
  way: Way<Reply>,
  visit: ReportVisit,
  data: unknown,
  photos: PhotoInfo[],
): Promise<Delivery<Reply>> {
  const { shopId, workDate, reportId } = visit;
  const pictures = photos.map(({ id, photoPath }) => [id, photoPath]);
  const what = JSON.stringify([way.endpoint.address, shopId, workDate, reportId, data, pictures]);
  return once(what, () => deliver(way.endpoint, { body: way.body(visit, data, photos) })).outcome;
}
