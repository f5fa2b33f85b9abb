import { ConvertDateFromInt } from '@/core/format/dates';
import { alertError, plainAlert } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_AUDIT_DISPLAY } from '@/editions/config';
import { photoRecord } from '../send/photoEntries';
import { readReport } from '../send/reportRows';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { displayAudit } from '../tables';
import { visitDate } from '../visitRows/visitDate';
import type { Answer } from './answers';

const endpoint: Way<UploadReply>['endpoint'] = {
  method: 'POST',
  address: URL_UPLOAD_AUDIT_DISPLAY,
  failure: { status: 0, messeger: 'Chưa gửi được dữ liệu' },
};

const ofProgramme = (displayId: number): Way<UploadReply> => ({
  endpoint,
  body: (visit, details, photos) => ({
    DisplayId: displayId,
    ShopId: visit.shopId,
    WorkDate: ConvertDateFromInt(visitDate(visit), 'YYYYMMDD', 'YYYY-MM-DD'),
    Details: JSON.stringify(details),
    Photos: JSON.stringify(photos.map((photo) => photoRecord(photo, 8))),
  }),
  told: { accepted: plainAlert, refused: alertError },
  task: false,
  files: false,
});

/** Sends the audit of a programme and tells how it went. The task and the photo files are left to the screen. */
export async function uploadAuditDisplay(
  displayId: number,
  answers: Answer[],
  photos: PhotoInfo[],
  visit: ReportVisit,
): Promise<boolean> {
  const data = answers.map(({ displayId, itemId, quanity, displayRef, displayComment }) => ({
    displayId,
    itemId,
    quanity,
    displayRef,
    displayComment,
  }));
  const { accepted } = await sendReport(ofProgramme(displayId), visit, async () => {
    const { markSent } = await readReport(displayAudit, { workId: visit.workId, displayId }, 'upload');
    return { data, markSent, photos };
  });
  return accepted;
}
