/*
 * Takes in what the application sends: files go into the state under an address, and reports are
 * added to one list of records. `storeFile` checks and keeps the files for three handlers here.
 * Reports arrive either through `rawReport`, whose body names its own report, or through the
 * handlers that `ownReport` makes from `ownAddresses`. Both ways save the same shape and then
 * finish the task of that store, report and day. The serial checks read the saved rows back, so a
 * serial counts as sold once a report with it was added.
 */
import { dayNumber } from '../clock.ts';
import { reportAt } from '../data/menus.ts';
import { type Call, listIn, paths, post, Refusal, reply } from '../request.ts';
import type { State } from '../state.ts';
import { finishTask } from '../tasks.ts';
import { issueReports, takeIssue } from './issueStatus.ts';
import { endSession } from './sharedDisplay.ts';

/** A report as it was sent. */
export interface Report {
  employeeId: number;
  shopId: number;
  reportId: number;
  reportDate: number;
  /**
   * The keys of a row are the sender's own and are not checked here, so a reader has to cast a row
   * and expect missing values.
   */
  rows: object[];
  photos: { photoPath?: string; photoType?: string; photoDesc?: string; photoFullTime?: string; reportId?: number }[];
}
export const reports = (state: State) => state.records<Report>('report');

/** Saves a file and returns its address. An incomplete file is refused. */
export function storeFile(state: State, folder: string | number, name: unknown, base64: unknown) {
  if (typeof name !== 'string' || !/^[^/\\]+$/.test(name)) throw new Refusal(400, 'The file needs a plain name.');
  const bytes = Buffer.from(String(base64 ?? ''), 'base64');
  // Buffer skips characters outside Base64 instead of failing, so the length of the text is
  // compared with what the bytes need. 5 bytes need ceil(5 / 3) * 4 = 8 characters: the same text
  // without its closing "=" has 7 and is refused, and so is one with line breaks. An empty text
  // gives 0 bytes and is refused too.
  const isWhole = bytes.length > 0 && Math.ceil(bytes.length / 3) * 4 === String(base64).length;
  if (!isWhole) throw new Refusal(400, `The file "${name}" is not in Base64.`);
  const path = `uploaded/${folder}/${name}`;
  state.addFile(path, bytes);
  return path;
}

type PhotoFile = Record<'PhotoName' | 'PhotoData', string> & { PhotoDate?: number; photoDate?: number };

const photoFile = post<PhotoFile>(paths.URL_UPLOAD_PHOTOS, 'once', ({ body, state }) => {
  // Either spelling of the date names the folder, and a photo with neither goes into today's.
  storeFile(state, body.PhotoDate ?? body.photoDate ?? dayNumber(), body.PhotoName, body.PhotoData);
  return reply(100, 'Đã lưu hình ảnh');
});

const photoData = post(paths.URL_UPLOAD_PHOTODATA, 'once', () => reply(200, 'Đã lưu'));

const evident = post<object>(paths.URL_UPLOAD_EVIDENT, 'once', ({ body }) => {
  listIn(body, 'Photos');
  return reply(200, 'Đã lưu hình ảnh');
});

const document = post<Record<'FileName' | 'FileData', string>>(
  'upload/uploadfile',
  'once',
  ({ body, header, state }) => {
    // With `||`, an empty header falls back just like a missing one: Year 2027 and Month 01 alone
    // give "document-2027-01".
    const folder = `${header('fileType') || 'document'}-${header('Year')}-${header('Month')}`;
    return reply(200, storeFile(state, folder, body.FileName, body.FileData));
  },
);

type AdhocPhoto = Record<'fileName' | 'fileBase64', string> & { photoDate: number };
const formPhoto = post<AdhocPhoto>('upload/corvanephoto', 'once', ({ body, state }) => {
  storeFile(state, body.photoDate, body.fileName, body.fileBase64);
  return reply(200, 'Đã lưu hình ảnh');
});

/** A report without a store is saved with the store 0. */
type RawReport = { shopId?: number; reportId: number; reportDate: number };
const rawReport = post<RawReport>('upload/uploadraw', 'once', (call) => {
  const { body, employee, state } = call;
  const { shopId = 0, reportId, reportDate } = body;
  // A missing date becomes the text "undefined" and fails the test for eight digits. A `reportId`
  // of 0 is refused like a missing one.
  if (!reportId || !/^\d{8}$/.test(String(reportDate))) {
    throw new Refusal(400, 'The report needs "reportId" and "reportDate" (YYYYMMDD).');
  }
  const { employeeId } = employee;
  const [rows, photos] = [listIn<object>(body, 'jsonData'), listIn<Report['photos'][number]>(body, 'jsonPhoto')];
  const report = { employeeId, shopId, reportId, reportDate, rows, photos };
  reports(state).add(() => report);
  // `ownReport` has neither this step nor `endSession`, so a report that needs them has to come
  // through this address.
  if (issueReports.includes(reportId)) takeIssue(call, report);
  finishTask(state, shopId, reportId, reportDate);
  endSession(state, employee, shopId, reportId);
  return reply(200, 'Đã gửi báo cáo');
});

/**
 * The reports with an address of their own, and the lists that their bodies have as JSON texts. Only photos contain the
 * id of the report. Without photos, `page` gives it. `page` is empty for an address that gets only a part of a report.
 */
const ownAddresses: [path: string, page: string, ...lists: string[]][] = [
  [paths.URL_UPLOAD_DISPLAY, 'displayqvz', 'Details', 'Photos'],
  [paths.URL_UPLOAD_AUDIT_DISPLAY, 'programmesByCategory', 'Details', 'Photos'],
  ['display/uploadcompetitor', '', 'Details', 'Photos'],
  [paths.URL_POST_TRACKING_DISPLAY, 'trackingdisplay', 'Details', 'Photos'],
  [paths.URL_UPLOAD_OOS, 'oosdefault', 'oosDetail'],
  [paths.URL_UPLOAD_STOCK, 'stockoutqvz', 'Details'],
  [paths.URL_POST_MARKET_UPLOAD, 'market', 'Details', 'Photos'],
  [paths.URL_POST_SELLOUTUPLOAD, 'sellout', 'Details', 'Photos'],
  [paths.URL_POST_SELLOUTUPLOAD_DB, 'sellout', 'Details'],
];

function ownReport([path, page, ...lists]: (typeof ownAddresses)[number]) {
  return post<Record<string, unknown>>(path, 'once', ({ body, employee: { employeeId }, state }) => {
    // The position decides, not the name: the first list of an entry in `ownAddresses` holds the
    // rows, the second the photos. An entry with one list gets no photos.
    const [rows = [], photos = []] = lists.map((name) => listIn<Report['photos'][number]>(body, name));
    const shopId = Number(body.ShopId ?? 0);
    const reportId = photos[0]?.reportId ?? reportAt(page);
    // "2027-01-02" becomes 20270102, the same form of day that `rawReport` requires.
    const reportDate = Number(String(body.WorkDate ?? body.SellDate).replaceAll('-', ''));
    reports(state).add(() => ({ employeeId, shopId, reportId, reportDate, rows, photos }));
    finishTask(state, shopId, reportId, reportDate);
    return reply(200, 'Đã gửi báo cáo');
  });
}

/** Returns the serials of all sales that were sent. */
const soldSerials = (state: State) =>
  reports(state)
    .all()
    .flatMap(({ rows }) =>
      (rows as Record<'IMEI1' | 'serial', string | undefined>[]).map((row) => row.IMEI1 ?? row.serial),
    );
const checkSerials = ({ body, state }: Call<Record<string, string>>) => {
  const sold = soldSerials(state);
  // Rows without a serial put undefined into `sold`. The test for a value keeps a field that the
  // body lacks from matching them.
  const known = [body.WorkDate, body.IMEI, body.IMEI2].filter((serial) => serial && sold.includes(serial));
  return known.map((serial) => ({ messager: `Số seri ${serial} đã được bán` }));
};

export const uploadRequests = [
  photoFile,
  photoData,
  evident,
  document,
  formPhoto,
  rawReport,
  ...ownAddresses.map(ownReport),
  post(paths.URL_CHECK_IMEI, 'once', checkSerials),
  post(paths.URL_CHECK_IMEI2, 'once', checkSerials),
];
