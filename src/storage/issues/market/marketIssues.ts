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

/**
 * Saves an issue, even if there is an equal one. Returns whether that worked; if not, the user is told. `more` becomes
 * part of the same write.
 */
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
  // The store's task for this report always stays open.
  task: false,
  files: false,
};

/** Sends the issues that the server does not have, with all photos of the report. */
export async function uploadMarketIssues(visit: ReportVisit): Promise<void> {
  const photos = await getAllPhotosUploaded(visit.reportId, visit.shopId, visit.workDate);
  const marking = (issues: readonly MarketIssue[]) => markingSent(market, 'upload', issues);
  // If an earlier send has arrived after all, the server knows only the photos that were in it.
  const named = await namedAmong(photos);
  const areThere = await sendNewRows({
    visit,
    rows: await MarketUpload(visit),
    // A saved issue never changes, so its content can identify it.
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
