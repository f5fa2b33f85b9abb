import type { ApiReply } from '@/core/request/reply';
import { getAllPhotos, photosOf } from '../photos/photoReads';
import { photoEntry } from '../send/photoEntries';
import { readReport } from '../send/reportRows';
import { commonUpload, type ReportSend, sendReport, type Way } from '../send/sendReport';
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

/** The record that the phone keeps of a report, with all its photos. */
async function stored(store: ReportStore, reportId: Id): Promise<ReportSend<SendReply>> {
  const visit = { shopId: store.shopId, workDate: visitDate(store), reportId };
  const key = { shopId: store.shopId, reportId, reportDate: visit.workDate };
  const { rows, markSent } = await readReport(mobileRaw, key, 'isUploaded');
  const photos = await getAllPhotos(reportId, store.shopId, visit.workDate);
  const data = { ...rows[0], jsonPhoto: JSON.stringify(photos.map(photoEntry)) };
  return { visit, data, markSent, photos, way: asBuilt };
}

/** What a screen holds, a list or one record, with the photos that are not sent. */
async function given(data: unknown, store: AnyStore, reportId: Id) {
  const shopId = store?.shopId || (data as ReportStore | null)?.shopId || undefined;
  const visit = { shopId, workDate: visitDate(store ?? {}), reportId };
  const photos = await photosOf({ shopId, photoDate: visit.workDate, reportId, unsent: 'record' });
  return { visit, data: commonUpload.body(visit, data ?? {}, photos), photos, way: asBuilt };
}

const bodyOf = async (report: Promise<ReportSend<SendReply>>) => (await report).data;
export const dataUploaded = (store: ReportStore, reportId: Id) => bodyOf(stored(store, reportId));
export const dataUploaded_Realtime = (data: unknown, store: AnyStore, reportId: Id) =>
  bodyOf(given(data, store, reportId));

const send = (report: Promise<ReportSend<SendReply>>) => report.then(sendReport<SendReply>).catch(failure);
export const UploadDataRaw = (store: ReportStore, reportId: Id) => send(stored(store, reportId));
export const UploadDataRaw_Realtime = (data: unknown, store: AnyStore, reportId: Id) =>
  send(given(data, store, reportId));
