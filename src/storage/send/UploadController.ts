import { type ApiReply, textOf } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { photosWritten } from '../photos/photoChanges';
import { photosOf, photosOfSales } from '../photos/photoReads';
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
import { type Ids, idsOf } from '../visitRows/ids';
import { uploadFilePDF } from './documents';
import { PostFile } from './photoFiles';
import { readReport } from './reportRows';
import { ofScreen, ofVisit } from './rowSends';
import { type Callback, sendAndTell } from './sendAndTell';
import { commonUpload, type ReportVisit, sendReport, type Way } from './sendReport';

/** Sends the rows of a report; the callback gets the server's reply, or why there is none. */
export async function uploadServer(visit: ReportVisit, rows: unknown, done?: (reply: ApiReply) => unknown) {
  const { reply } = await sendReport(commonUpload, visit, () => ({ data: rows }));
  await done?.(reply);
}

const noPhotos: ApiReply = { statusId: 500, messager: 'Không có dữ liệu hình ảnh để gửi' };

/** Sends a report that consists of photos only. */
async function DataPhoto(visit: ReportVisit, way: Way<ApiReply> = commonUpload): Promise<ApiReply> {
  const { shopId, workDate, reportId } = visit;
  await photosWritten(visit);
  const photos = await photosOf({ shopId, photoDate: workDate, reportId, unsent: 'record' });
  if (!photos.length) {
    way.told?.refused?.(textOf(noPhotos));
    return noPhotos;
  }
  return (await sendReport(way, visit, () => ({ data: [], photos }))).reply;
}

type ReportTable = TableDefinition<{ workId: 'INTEGER'; upload: 'INTEGER' }>;

/**
 * Makes the send function of a report whose unsent rows are read from the database. `photosOf` finds the photos to
 * send, by default those of the report.
 */
const unsent = (table: ReportTable, photosOf?: (visit: ReportVisit) => Promise<PhotoInfo[]>) => {
  return (visit: ReportVisit, success?: Callback, failure?: Callback) =>
    sendAndTell(
      visit,
      async () => {
        const { rows, markSent } = await readReport(table, ofVisit(visit), 'upload');
        return { data: rows.filter(({ upload }) => upload !== 1), markSent, photos: await photosOf?.(visit) };
      },
      success,
      failure,
    );
};

/**
 * Sends the answers (numbers or texts) of some tracking lists. Empty answers are left out; those that another report
 * has already sent are included.
 */
const ofTrackings = (visit: ReportVisit, trackingIds: Ids, success?: Callback, failure?: Callback) =>
  sendAndTell(
    visit,
    async () => {
      const { workId, shopId } = visit;
      const where = { workId, shopId, trackingId: idsOf(trackingIds) };
      const { rows, markSent } = await readReport(trackingDetailResult, where, 'upload');
      const isEntered = (value: unknown) => !['', 'null'].includes(String(value ?? ''));
      const data = rows.filter(({ display, textValue }) => isEntered(display) || isEntered(textValue));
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
  DataDisplay: ofScreen(display, ofVisit),
  DataStock: ofScreen(stockout, ofVisit),
  DataAccessories: ofScreen(shopProfileResult, ofVisit),
  DataShelfPG: ofScreen(ShelfPGResult, ofVisit),
  DataSellout: unsent(sellOut, photosOfSales),
  DataPromotion: unsent(promotion),
  DataTrackingCompetitor: ofTrackings,
  DataInstoreShare: ofTrackings,
  DataReportShare: (visit: ReportVisit & { totalTrackingId: Ids }, success?: Callback, failure?: Callback) =>
    ofTrackings(visit, visit.totalTrackingId, success, failure),
};
