import { ConvertDateFromInt } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { UploadReply } from '@/core/request/reply';
import { URL_POST_MARKET_UPLOAD } from '@/editions/config';
import type { Statement } from '@/platform/sqlite';
import { inserting } from '../../database/definitionWrites';
import { markingSent, write } from '../../database/rows';
import { getAllPhotosUploaded } from '../../photos/photoReads';
import { markingRecordsSent } from '../../photos/photoWrites';
import { MarketUpload } from '../../queries/marketRows';
import { namedAmong } from '../../send/namedPhotos';
import { photoRecord } from '../../send/photoEntries';
import { uploadAllDataPhoto } from '../../send/photoFiles';
import { sendNewRows } from '../../send/sendNewRows';
import { type ReportVisit, sendReport, type Way } from '../../send/sendReport';
import { market, type Row } from '../../tables';
import { kept } from '../../visitRows/saveValue';
import { notingAcceptance } from '../../visits/reportState';

/** Something that was seen in the market at a visit. */
export type MarketIssue = Row<typeof market>;

/** Answers whether the phone keeps it; the user is told when not. Two may be the same. `more` is a part of that write. */
export const addMarketIssue = (issue: MarketIssue, more: readonly Statement[] = []) =>
  kept(write(market, () => [...inserting(market, [issue]), ...more]));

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
  const photos = await getAllPhotosUploaded(visit.reportId, visit.shopId, visit.workDate);
  const marking = (issues: readonly MarketIssue[]) => markingSent(market, 'upload', issues);
  // One that was taken after a send without an answer is not what the server has.
  const named = await namedAmong(photos);
  const areThere = await sendNewRows({
    visit,
    rows: await MarketUpload(visit),
    // None is changed once it is kept.
    id: (issue) => JSON.stringify(issue),
    nameOf: ({ surveyDisplayName, optionName, content }) => phrase`${surveyDisplayName || optionName} - ${content}`,
    send: (issues) =>
      sendReport(way, visit, () => ({
        data: issues.map(({ categoryId, surveyDisplayId, guiId, content, status, trafficId, noteTraffic }) => {
          return { categoryId, surveyDisplayId, guiId, content, status, trafficId, noteTraffic };
        }),
        markSent: () => [...marking(issues), ...notingAcceptance(visit)],
        photos,
      })),
    marking,
    closing: () => [...notingAcceptance(visit), ...markingRecordsSent(named)],
  });
  if (areThere) await uploadAllDataPhoto(photos);
}
