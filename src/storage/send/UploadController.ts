import type { ApiReply } from '@/core/request/reply';
import { photosWritten } from '../photos/photoChanges';
import { photosOf } from '../photos/photoReads';
import {
  display,
  promotion,
  ShelfPGResult,
  sellOut,
  shopProfileResult,
  stockout,
  type TableDefinition,
  trackingDetailResult,
} from '../tables';
import { idsOf, type TrackingIds } from '../tracking/trackingIds';
import { uploadFilePDF } from './documents';
import { PostFile } from './photoFiles';
import { readReport } from './reportRows';
import { type Callback, sendAndTell } from './sendAndTell';
import { commonUpload, type ReportVisit, sendReport, type Way } from './sendReport';

/** Sends the rows of a report; the callback gets the server's reply, or why there is none. */
export async function uploadServer(visit: ReportVisit, rows: unknown, done?: (reply: ApiReply) => unknown) {
  const { reply } = await sendReport(commonUpload, visit, () => ({ data: rows }));
  await done?.(reply);
}

const noPhotos: ApiReply = { statusId: 500, messager: 'Không có dữ liệu hình ảnh để gửi' };

/** Sends a report that is its photos. */
async function DataPhoto(visit: ReportVisit, way: Way<ApiReply> = commonUpload): Promise<ApiReply> {
  const { shopId, workDate, reportId } = visit;
  await photosWritten(visit);
  const photos = await photosOf({ shopId, photoDate: workDate, reportId, unsent: 'record' });
  if (!photos.length) return noPhotos;
  return (await sendReport(way, visit, () => ({ data: [], photos }))).reply;
}

type ReportTable = TableDefinition<{ workId: 'INTEGER'; upload: 'INTEGER' }>;

/** The reports whose screens hold the rows. They read them after the last question: what is entered until here is marked. */
const ofScreen = (table: ReportTable) => {
  return (rows: object[], visit: ReportVisit, success?: Callback, failure?: Callback) =>
    sendAndTell(
      visit,
      async () => {
        const { markSent } = await readReport(table, { workId: visit.workId }, 'upload');
        return { data: rows, markSent };
      },
      success,
      failure,
    );
};

/** The reports that go from the database. */
const ofVisit = (table: ReportTable) => {
  return (visit: ReportVisit, success?: Callback, failure?: Callback) =>
    sendAndTell(
      visit,
      async () => {
        const { rows, markSent } = await readReport(table, { workId: visit.workId }, 'upload');
        return { data: rows.filter(({ upload }) => upload !== 1), markSent };
      },
      success,
      failure,
    );
};

/** The answers to some trackings, counts or texts, without the items left empty. */
const ofTrackings = (visit: ReportVisit, trackingIds: TrackingIds, success?: Callback, failure?: Callback) =>
  sendAndTell(
    visit,
    async () => {
      const { workId, shopId } = visit;
      const where = { workId, shopId, trackingId: idsOf(trackingIds) };
      const { rows, markSent } = await readReport(trackingDetailResult, where, 'upload');
      const isEntered = (value: unknown) => !['', 'null'].includes(String(value ?? ''));
      const data = rows.filter((row) => row.upload !== 1 && (isEntered(row.display) || isEntered(row.textValue)));
      return { data, markSent };
    },
    success,
    failure,
  );

export const UploadController = {
  uploadServer,
  DataPhoto,
  PostFile,
  uploadFilePDF,
  DataDisplay: ofScreen(display),
  DataStock: ofScreen(stockout),
  DataAccessories: ofScreen(shopProfileResult),
  DataShelfPG: ofScreen(ShelfPGResult),
  DataSellout: ofVisit(sellOut),
  DataPromotion: ofVisit(promotion),
  DataTrackingCompetitor: ofTrackings,
  DataInstoreShare: ofTrackings,
  DataReportShare: (visit: ReportVisit & { totalTrackingId: TrackingIds }, success?: Callback, failure?: Callback) =>
    ofTrackings(visit, visit.totalTrackingId, success, failure),
};
