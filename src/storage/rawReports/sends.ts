import type { ApiReply } from '@/core/request/reply';
import { getAllPhotos, photosOf } from '../photos/photoReads';
import { photoEntry } from '../send/photoEntries';
import { readReport } from '../send/reportRows';
import { commonUpload, type ReportVisit, sendReport, type Told, type Way } from '../send/sendReport';
import { mobileRaw } from '../tables';
import { visitDate } from '../visitRows/visitDate';
import type { Id, ReportStore } from './rawReports';

/** A manager's screens may have no store. */
type AnyStore = ReportStore | null | undefined;

/** The server's reply, or only a text when there is none. */
export type SendReply = Partial<ApiReply>;

const failure = ({ message }: Error): SendReply => ({ messager: message });

/** The common upload with a body that is ready. */
const asBuilt: Way<SendReply> = {
  endpoint: { ...commonUpload.endpoint, failure },
  body: (_, body) => body as object,
};

const visitOf = (store: AnyStore, reportId: Id): ReportVisit => ({
  shopId: store?.shopId,
  workDate: visitDate(store ?? {}),
  reportId,
});

/** The record that the phone keeps of a report, with all its photos. */
async function stored(visit: ReportVisit) {
  const { shopId, reportId, workDate } = visit;
  const { rows, markSent } = await readReport(mobileRaw, { shopId, reportId, reportDate: workDate }, 'isUploaded');
  const photos = await getAllPhotos(reportId, shopId, workDate);
  return { data: { ...rows[0], jsonPhoto: JSON.stringify(photos.map(photoEntry)) }, markSent, photos };
}

/** What a screen holds, a list or one record, with the photos that are not sent. */
async function given(visit: ReportVisit, data: unknown) {
  const { shopId, reportId, workDate } = visit;
  const photos = await photosOf({ shopId, photoDate: workDate, reportId, unsent: 'record' });
  return { data: commonUpload.body(visit, data ?? {}, photos), photos };
}

/** A record may name its store itself. */
const visitOfData = (data: unknown, store: AnyStore, reportId: Id) => ({
  ...visitOf(store, reportId),
  shopId: store?.shopId || (data as ReportStore | null)?.shopId || undefined,
});

export const dataUploaded = async (store: ReportStore, reportId: Id) => (await stored(visitOf(store, reportId))).data;
export const dataUploaded_Realtime = async (data: unknown, store: AnyStore, reportId: Id) =>
  (await given(visitOfData(data, store, reportId), data)).data;

/** Answers the reply; `told` is for who leaves it to the send to tell the user. */
export async function UploadDataRaw(store: ReportStore, reportId: Id, told?: Told): Promise<SendReply> {
  const visit = visitOf(store, reportId);
  return (await sendReport({ ...asBuilt, told }, visit, () => stored(visit))).reply;
}

export async function UploadDataRaw_Realtime(
  data: unknown,
  store: AnyStore,
  reportId: Id,
  told?: Told,
): Promise<SendReply> {
  const visit = visitOfData(data, store, reportId);
  return (await sendReport({ ...asBuilt, told }, visit, () => given(visit, data))).reply;
}
