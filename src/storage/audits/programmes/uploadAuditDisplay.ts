import { ConvertDateFromInt } from '@/core/format/dates';
import { alertError, MessageInfo, plainAlert } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_AUDIT_DISPLAY } from '@/editions/config';
import type { Statement } from '@/platform/sqlite';
import { photosOf } from '../../photos/photoReads';
import { photoRecord } from '../../send/photoEntries';
import { readReport } from '../../send/reportRows';
import { finishing, type ReportVisit, sendReport, type Way } from '../../send/sendReport';
import { displayAudit } from '../../tables';
import { enteredValue } from '../../visitRows/entered';
import { visitDate } from '../../visitRows/visitDate';
import { notingAcceptance } from '../../visits/reportState';
import {
  type Answer,
  eachIsSent,
  getAuditDisplayResult,
  getDisplayProgramResult,
  nothingWaits,
  updateHavePack,
} from './answers';
import type { Programme } from './programmes';

/** A programme, with what the user says about it as a whole. */
interface Audited {
  programme: Programme;
  /** The answers to the programme's own questions. */
  answers: readonly (boolean | null)[];
  note: string;
  /** The ids of all programmes that belong to the report. */
  ofReport: number[];
}

/** How a kind of audit is sent. */
export interface AuditWay {
  rows: (workId: number | null, displayId: number) => Promise<Answer[]>;
  detail: (row: Answer, index: number) => object;
  /** Sends only photos whose type begins with the programme's name. Default: all photos of the report. */
  hasNamedPhotos?: true;
  /** Sends the photos with their descriptions. */
  isDescribed?: true;
  result?: (audited: Audited) => string;
  /** Replaces the server's text after an acceptance. */
  done?: string;
}

export const isAdded = ({ target }: Partial<Answer>) => target === -1;
const common = ({ displayId, itemId, quanity, displayRef, displayComment }: Answer) => ({
  displayId,
  itemId,
  quanity,
  displayRef,
  displayComment,
});
const valuesOf = ({ kpi1, kpi2, kpi3, kpi4, kpi7 }: Answer) => ({ kpi1, kpi2, kpi3, kpi4, kpi7 });
const inWords = (answers: Audited['answers']) => answers.map((answer) => (answer ? 'YES' : 'NO')).join();

/** As the `itemId` of an added item, the server expects its index in `byGroup`, but its own id in `byPack`. */
export const ways = {
  byGroup: {
    rows: getAuditDisplayResult,
    detail: (row, index) => ({
      ...common(row),
      itemId: isAdded(row) ? index : row.itemId,
      displayComment: JSON.stringify(valuesOf(row)),
      addId: row.kpi4,
    }),
    result: ({ programme, answers }) => (programme.fieldSetting === '1' && !answers[0] ? 'NO' : 'YES'),
  },
  byCategory: {
    rows: getDisplayProgramResult,
    detail: common,
    hasNamedPhotos: true,
    done: 'Gửi báo cáo thành công',
  },
  byPack: {
    rows: getAuditDisplayResult,
    detail: (row, index) => ({
      ...common(row),
      itemId: isAdded(row) ? row.kpi4 : row.itemId,
      displayRef: isAdded(row) ? row.displayRef : 'AuditDisplayItem',
      displayComment: JSON.stringify({ ...valuesOf(row), kpi2: enteredValue(row.kpi2) }),
      addId: index,
    }),
    isDescribed: true,
    result: ({ answers }) => (answers.length > 1 && !answers[1] ? 'NOCHANGE' : inWords(answers)),
  },
} satisfies Record<string, AuditWay>;

const endpoint: Way<UploadReply>['endpoint'] = {
  method: 'POST',
  address: URL_UPLOAD_AUDIT_DISPLAY,
  failure: { status: 0, messeger: 'Chưa gửi được dữ liệu' },
};

const ofProgramme = ({ isDescribed, result, done }: AuditWay, audited: Audited): Way<UploadReply> => ({
  endpoint,
  body: (visit, details, photos) => ({
    DisplayId: audited.programme.id,
    ShopId: visit.shopId,
    WorkDate: ConvertDateFromInt(visitDate(visit), 'YYYYMMDD', 'YYYY-MM-DD'),
    Details: JSON.stringify(details),
    Photos: JSON.stringify(
      photos.map((photo) => ({ ...photoRecord(photo, 8), ...(isDescribed && { photoDesc: photo.photoDesc }) })),
    ),
    ...(result && { DisplayResult: result(audited), Comment: audited.note }),
  }),
  told: { accepted: done ? () => MessageInfo(done) : plainAlert, refused: alertError },
  task: false,
  files: false,
});

/**
 * Sends the audit of a programme and tells the user how it went. Returns the photos whose records were sent, so that
 * the caller can send their files. Returns undefined if the audit was not accepted.
 */
export async function uploadAuditDisplay(
  way: AuditWay,
  audited: Audited,
  visit: ReportVisit,
): Promise<PhotoInfo[] | undefined> {
  const { id: displayId, name } = audited.programme;
  const { workId = null, shopId, reportId, workDate } = visit;
  let photos: PhotoInfo[] = [];
  const { isAccepted } = await sendReport(ofProgramme(way, audited), visit, async () => {
    const { markSent } = await readReport(displayAudit, { workId, displayId }, 'upload');
    const data = (await way.rows(workId, displayId)).map(way.detail);
    const own = way.hasNamedPhotos && { typeBegins: `${name}_` };
    photos = await photosOf({ reportId, shopId, photoDate: workDate, unsent: 'record', ...own });
    return { data, photos, markSent: () => [...markSent(), ...closing(visit, audited.ofReport)] };
  });
  if (!isAccepted) return;
  if (way.result) await updateHavePack(visit, displayId, inWords(audited.answers) || 'NO', audited.note);
  return photos;
}

/** Adds a condition to a statement that ends in a WHERE clause. */
const onlyIf =
  (condition: Required<Statement>) =>
  ({ sql, params = [] }: Statement): Statement => ({
    sql: `${sql} AND ${condition.sql}`,
    params: [...params, ...condition.params],
  });

/**
 * Returns statements that run after the rows are marked as sent. If none of the programmes has an unsent row, they close
 * the report and, if each programme has been sent, finish the store's task.
 */
function closing(visit: ReportVisit, programmes: number[]): Statement[] {
  const { workId = null } = visit;
  return [...notingAcceptance(visit), ...finishing(visit).map(onlyIf(eachIsSent(workId, programmes)))].map(
    onlyIf(nothingWaits(workId, programmes)),
  );
}
