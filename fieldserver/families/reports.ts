/*
 * Answers report downloads: the rows and photos of a report, the attendance marks of today, the
 * photos of a month and the settings of a report. Sent reports are read from the records of the
 * upload module, with sentOn choosing by store, report and day. Two tables keyed by reportId pass
 * some reports to functions of their own, and ids without an entry get the general reply. The
 * tables are completed while the module loads, before the handlers use them.
 */
import { dayNumber } from '../clock.ts';
import { reportsOfColleagues } from '../data/colleagues.ts';
import { decorItems } from '../data/decor.ts';
import { storeDocuments } from '../data/library.ts';
import { titleOf } from '../data/menus.ts';
import { photoConfig, qrAttendance, realtimeSettings, rowsOf } from '../data/reports.ts';
import { type Call, found, get, post } from '../request.ts';
import { issueReports, issueSettings, issuesOf } from './issueStatus.ts';
import { storeDocumentsOf } from './library/documents.ts';
import { storeIssueReports, storeIssuesOf } from './storeIssues.ts';
import { type Report, reports } from './upload.ts';

interface ReportFilter {
  shopId: number;
  reportId: number;
  /**
   * A number in the form YYYYMMDD; reportByShop takes today if it is absent.
   */
  workDate?: number;
  month?: number;
  year?: number;
}

const qrReport = 103;
const monthlyPhotos = 106;

/**
 * Reports without a store all share shopId 0, so these are narrowed to the caller's own. At a real
 * store, reports count whoever sent them.
 */
const sentOn = ({ body, employee, state }: Call<ReportFilter>, day: number) =>
  reports(state)
    .all()
    .filter((one) => one.shopId === (body.shopId ?? 0) && one.reportId === body.reportId && one.reportDate === day)
    .filter((one) => one.shopId > 0 || one.employeeId === employee.employeeId);

/** The report of a store and day: as it was sent last, or its empty rows. */
const reportByShop = (call: Call<ReportFilter>) => {
  const { shopId = 0, reportId, workDate } = call.body;
  const reportDate = Number(workDate ?? dayNumber());
  const sent = sentOn(call, reportDate).at(-1);
  // The settings are spread last, so they win over the fields above. A report without settings
  // adds nothing.
  return found([
    {
      shopId,
      reportId,
      reportDate,
      jsonData: JSON.stringify(sent?.rows ?? rowsOf(reportId, call.world.products)),
      jsonPhoto: JSON.stringify(sent?.photos ?? []),
      isUploaded: sent ? 1 : 0,
      ...realtimeSettings[reportId],
    },
  ]);
};

interface QrMark {
  typeAttendant: string;
  /**
   * Date and time with one space between them; qrMarks splits the text there.
   */
  timeAttendant: string;
  color: string;
}

/** The marks that the employee sent today. */
const qrMarks = (call: Call<ReportFilter>) => {
  // Joins the rows of all matching reports, not just the last one. The cast relies on those rows
  // having the shape of QrMark.
  const marks = sentOn(call, dayNumber()).flatMap(({ rows }) => rows as QrMark[]);
  const shown = marks.map(({ typeAttendant, timeAttendant, color }) => {
    const [date, time] = timeAttendant.split(' ');
    return { typeAttendant, time, date, color };
  });
  return found([{ jsonConfig: JSON.stringify([qrAttendance]), jsonData: JSON.stringify(shown), isLockReport: 0 }]);
};

/** The photos of a month in groups, one for each report that sent some. */
const photosOfMonth = ({ body, state, world }: Call<ReportFilter>) => {
  // 2024 and 3 give 202403, which is also what remains of the reportDate 20240305 without its last
  // two digits.
  const month = Number(body.year) * 100 + Number(body.month);
  const sent = [...reportsOfColleagues(world.stores), ...reports(state).all()].filter(
    ({ reportDate, photos }) => Math.floor(reportDate / 100) === month && photos.length,
  );
  const rowsOfReport = ({ shopId, photos }: Report) => {
    // Photos of an unknown store are still shown, under 'Khác' and without a code. A photo without
    // a description is titled with part of its time: '2024-03-05 08:30:00' becomes '03-05 08:30'.
    const store = world.stores.find((one) => one.shopId === shopId);
    return photos.map(({ photoPath, photoDesc, photoFullTime }) => ({
      shopName: store?.shopName ?? 'Khác',
      shopCode: store?.shopCode ?? '',
      photoPath,
      imageTitle: photoDesc || photoFullTime?.slice(5, 16),
    }));
  };
  // Groups keep the order in which their reports first occur, so those found among colleagues'
  // reports come first.
  const groups = Map.groupBy(sent, ({ reportId }) => reportId);
  // DataByGroup is JSON text within dataView, which is turned into JSON itself.
  const dataView = [...groups].map(([reportId, list]) => ({
    GroupName: titleOf(reportId),
    DataByGroup: JSON.stringify(list.flatMap(rowsOfReport)),
  }));
  return found([{ dataConfig: '{}', dataView: JSON.stringify(dataView) }]);
};

/**
 * The undefined in the type makes each lookup deal with ids that have no entry.
 */
type Answers = Record<number, ((call: Call<ReportFilter>) => object) | undefined>;

/** Reports whose replies are not their rows and photos. */
const realtimeAnswers: Answers = { [qrReport]: qrMarks, [storeDocuments]: storeDocumentsOf };
const configAnswers: Answers = { [monthlyPhotos]: photosOfMonth };
for (const reportId of issueReports) {
  realtimeAnswers[reportId] = issuesOf;
  configAnswers[reportId] = issueSettings;
}

/**
 * The same reportId can get different replies by path: the QR report gives its plain rows on the
 * first route and its marks on the realtime one.
 */
export const reportRequests = [
  post<ReportFilter>('download/reportbyshop', 'twice', (call) =>
    storeIssueReports.includes(call.body.reportId) ? storeIssuesOf(call) : reportByShop(call),
  ),
  post<ReportFilter>('download/reportbyshop/realtime', 'twice', (call) =>
    (realtimeAnswers[call.body.reportId] ?? reportByShop)(call),
  ),
  post<ReportFilter>(
    'download/reportbyshop/getconfig',
    'twice',
    (call) => configAnswers[call.body.reportId]?.(call) ?? found([photoConfig]),
  ),
  /** Always says that nobody else is editing the report. */
  get('download/reportbyshop/checking', () => found([{ statusId: 200 }])),
  get('zephdownload/decor', () => found(decorItems)),
];
