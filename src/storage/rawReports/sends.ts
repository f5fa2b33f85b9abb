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

/** The server's reply, or only a text if there is none. */
export type SendReply = Partial<ApiReply>;

const failure = ({ message }: Error): SendReply => ({ messager: message });

/** Like `commonUpload`, for a body that is complete. */
const asBuilt: Way<SendReply> = {
  endpoint: { ...commonUpload.endpoint, failure },
  body: (_, body) => body as object,
};

const visitOf = (store: AnyStore, reportId: Id): ReportVisit => ({
  shopId: store?.shopId,
  workDate: visitDate(store ?? {}),
  reportId,
});

/** The record that is saved on the phone, with all photos of the report. */
async function stored(visit: ReportVisit) {
  const { shopId, reportId, workDate } = visit;
  const { rows, markSent } = await readReport(mobileRaw, { shopId, reportId, reportDate: workDate }, 'isUploaded');
  const photos = await getAllPhotos(reportId, shopId, workDate);
  return { data: { ...rows[0], jsonPhoto: JSON.stringify(photos.map(photoEntry)) }, markSent, photos };
}

/** The data of a screen, a list or one record, with the unsent photos of the report. */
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

/** Returns the reply. The user is only told about it if `told` is given. */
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
