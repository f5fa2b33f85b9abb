// How earlier screens read, saved and sent what is tracked.
import { ConvertDateFromInt } from '@/core/format/dates';
import { alertError, alertNotify } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_POST_TRACKING_DISPLAY } from '@/editions/config';
import { query } from '../database';
import { photoRecord } from '../send/photoEntries';
import { uploadAllDataPhoto } from '../send/photoFiles';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { trackingDetailResult } from '../tables';
import { entered } from '../visitRows/entered';
import { type Ids, idsOf } from '../visitRows/ids';
import { changeRows } from '../visitRows/saveValue';
import { saving } from './entries';
import { type Entry, entries, getListTrackZeph, type Item, listed, type Visit } from './items';
import { marking, trackingsOf } from './sends';

export const insertTrackingZeph = saving('display', 'new');

export const insertSurveyResult = saving('textValue');

/** Clears the counts of a report. Those of other reports of the visit stay. */
export const cleatData = (workId: number, trackingIds: Ids) =>
  changeRows(trackingDetailResult, { workId, trackingId: idsOf(trackingIds) }, { display: null });

export const getLstISZeph = async (trackingId: number) =>
  (await getListTrackZeph(trackingId)).filter(({ competitorId }) => competitorId !== 62);

export const getListCategoryTracking = (trackingIds: Ids) =>
  query<Pick<Item, 'categoryId' | 'category'>>(
    `SELECT DISTINCT categoryId, category FROM trackingDetail WHERE trackingId IN (SELECT value FROM json_each(?))
     ORDER BY categoryId`,
    [listed(trackingIds)],
  );

export const getListTrackRes = ({ workId, shopId }: Visit, { id }: Pick<Item, 'id'>) =>
  entries('shopId = ? AND itemId = ?', [workId, shopId, id]);
export const getTotalTrackRes = getListTrackRes;

const ofTrackings = 'trackingId IN (SELECT value FROM json_each(?))';

/** What was counted or priced in some trackings. */
export const getAllListTrackResZeph = ({ workId }: Visit, trackingIds: Ids) =>
  entries(
    `${ofTrackings} AND (${entered('display')} OR ${entered('price')})`,
    [workId, listed(trackingIds)],
    'categoryId,',
  );

/** The entries of some trackings that a report has sent. */
export const getAllListTrackUpload = ({ workId }: Visit, trackingIds: Ids) =>
  entries(`${ofTrackings} AND upload = 1`, [workId, listed(trackingIds)]);

const ownAddress: Way<UploadReply | null> = {
  endpoint: { method: 'POST', address: URL_POST_TRACKING_DISPLAY, failure: null },
  body: ({ shopId, workDate }, details, photos) => ({
    ShopId: shopId,
    WorkDate: ConvertDateFromInt(workDate, 'YYYYMMDD', 'YYYY-MM-DD'),
    Details: JSON.stringify(details),
    Photos: JSON.stringify(photos.map((photo) => photoRecord(photo, 8))),
  }),
  told: {
    accepted: () => alertNotify('Đã gửi dữ liệu'),
    refused: () => alertError('Chưa gửi được dữ liệu'),
  },
  task: false,
  files: false,
};

export async function UploadTrackingDisplayZeph(
  visit: ReportVisit,
  entries: Entry[],
  photos: PhotoInfo[],
  onDone?: () => unknown,
): Promise<void> {
  const details = entries.map(({ competitorId, itemId, display, note }) => ({
    competitorId,
    categoryId: itemId,
    category: 'TRACKINGID',
    display,
    note,
  }));
  const { isAccepted } = await sendReport(ownAddress, visit, async () => ({
    data: details,
    markSent: await marking(visit, trackingsOf(entries)),
    photos,
  }));
  if (!isAccepted) return;
  await uploadAllDataPhoto(photos);
  await onDone?.();
}
