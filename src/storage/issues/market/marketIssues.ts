import { ConvertDateFromInt } from '@/core/format/dates';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_POST_MARKET_UPLOAD } from '@/editions/config';
import { inserting } from '../../database/definitionWrites';
import { write } from '../../database/rows';
import { getAllPhotosUploaded } from '../../photos/photoReads';
import { photoRecord } from '../../send/photoEntries';
import { uploadAllDataPhoto } from '../../send/photoFiles';
import { readReport } from '../../send/reportRows';
import { type ReportVisit, sendReport, type Way } from '../../send/sendReport';
import { market, type Row } from '../../tables';
import { kept } from '../../visitRows/saveValue';
import { notingAcceptance } from '../../visits/reportState';

/** Something that was seen in the market at a visit. */
export type MarketIssue = Row<typeof market>;

/** Answers whether the phone keeps it; the user is told when not. Two may be the same. */
export const addMarketIssue = (issue: MarketIssue) => kept(write(market, () => inserting(market, [issue])));

const way: Way<UploadReply | null> = {
  endpoint: { method: 'POST', address: URL_POST_MARKET_UPLOAD, failure: null },
  body: ({ shopId, workDate }, details, photos) => ({
    ShopId: shopId,
    WorkDate: ConvertDateFromInt(workDate, 'YYYYMMDD', 'YYYY-MM-DD'),
    Details: JSON.stringify(details),
    Photos: JSON.stringify(photos.map((photo) => ({ ...photoRecord(photo, -1), guid: photo.guid }))),
  }),
  told: { accepted: () => ToastSuccess('Đã gửi dữ liệu'), refused: () => ToastError('Chưa gửi được dữ liệu') },
  // The store always has this one to do.
  task: false,
  files: false,
};

/** Sends the issues that the server does not have, with all photos of the report. */
export async function uploadMarketIssues(visit: ReportVisit): Promise<void> {
  const { workId, reportId, shopId, workDate } = visit;
  let photos: PhotoInfo[] = [];
  const { accepted } = await sendReport(way, visit, async () => {
    const { rows, markSent } = await readReport(market, { workId }, 'upload');
    photos = await getAllPhotosUploaded(reportId, shopId, workDate);
    const data = rows
      .filter(({ upload }) => upload !== 1)
      .map(({ categoryId, surveyDisplayId, guiId, content, status, trafficId, noteTraffic }) => {
        return { categoryId, surveyDisplayId, guiId, content, status, trafficId, noteTraffic };
      });
    return { data, markSent: () => [...markSent(), ...notingAcceptance(visit)], photos };
  });
  if (accepted) await uploadAllDataPhoto(photos);
}
