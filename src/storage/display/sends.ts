import { textOf, type UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import { URL_UPLOAD_DISPLAY } from '@/editions/config';
import { photoRecord } from '../send/photoEntries';
import { readReport } from '../send/reportRows';
import { type Callback, sendAndTell } from '../send/sendAndTell';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { display, displayCompetitor } from '../tables';
import { enteredValue } from '../visitRows/entered';
import { visitDate } from '../visitRows/visitDate';
import type { DisplayRow } from './entries';
import type { OtherBrand } from './otherBrands';

/** An emptied number counts as 0; one that was never entered stays out. */
const amount = (value: unknown) => (value === '' ? 0 : (enteredValue(value) ?? undefined));

const detailOf = (row: Partial<DisplayRow>) => ({
  productId: row.productId,
  quantity: amount(row.quanityDisplay),
  quanityStock: amount(row.quanity),
  quanitySuggest: amount(row.quanitySuggest),
  price: amount(row.price),
  displayType: null,
  displayComment: row.displayComment ?? undefined,
});

const failed = (error: Error): UploadReply => ({ status: 0, messeger: String(error) });

const ownAddress: Way<UploadReply> = {
  endpoint: { method: 'POST', address: URL_UPLOAD_DISPLAY, failure: failed },
  body: (visit, details, photos) => ({
    WorkDate: String(visitDate(visit)),
    ShopId: visit.shopId,
    Details: JSON.stringify(details),
    Photos: JSON.stringify(photos.map((photo) => photoRecord(photo, 0))),
  }),
  // An accepted report with any other text is not finished.
  isFinal: (reply) => textOf(reply) === 'Đã gửi báo cáo',
  files: false,
};

type Told = (message: string) => unknown;

/** Sends the displayed products of a visit; one of the callbacks hears the server's text. The photo files are theirs. */
export async function uploadDisplayData(
  rows: Partial<DisplayRow>[],
  photos: PhotoInfo[],
  visit: ReportVisit,
  ok: Told,
  fail: Told,
): Promise<void> {
  const { accepted, reply } = await sendReport(ownAddress, visit, async () => {
    // The first row of the visit says whether the report is sent, and may be one that was left empty.
    const { markSent } = await readReport(display, { workId: visit.workId }, 'upload');
    return { data: rows.map(detailOf), markSent, photos };
  });
  await (accepted ? ok : fail)(textOf(reply));
}

async function otherBrands(rows: OtherBrand[]) {
  const ids = rows.map(({ displayCompetitorId }) => displayCompetitorId);
  const { markSent } = await readReport(displayCompetitor, { displayCompetitorId: ids }, 'upload');
  const data = rows.map((row) => ({
    divisionId: row.divisionId,
    categoryId: row.categoryId,
    categoryName: row.categoryName,
    subCatId: row.subCatId || null,
    subCategory: enteredValue(row.subCategory),
    modelName: row.modelName,
    quantity: enteredValue(row.quantity),
  }));
  return { data, markSent };
}

/** Sends the displays of the other brands without photos; answers whether the server has accepted them. */
export const uploadDisplayCompetitor = (rows: OtherBrand[], visit: ReportVisit): Promise<boolean> =>
  sendAndTell(visit, async () => ({ ...(await otherBrands(rows)), photos: [] }));

/** The same with the photos of the report. */
export const uploadDataDisplayCompe = (rows: OtherBrand[], visit: ReportVisit, ok?: Callback, fail?: Callback) =>
  sendAndTell(visit, () => otherBrands(rows), ok, fail);
