/*
 * Turns counted rows of other brands into the data of a report and passes it to `sendAndTell`.
 * Both senders go through `counts`, which returns the data together with the `markSent` of exactly
 * these rows.
 */
import { readReport } from '../send/reportRows';
import { type Callback, sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';
import { displayCompetitor } from '../tables';
import { enteredValue } from '../visitRows/entered';
import type { OtherBrand } from './rows';

async function counts(rows: OtherBrand[]) {
  const ids = rows.map(({ displayCompetitorId }) => displayCompetitorId);
  // Read before the send, so that a row changed while the answer is awaited stays unsent.
  const { markSent } = await readReport(displayCompetitor, { displayCompetitorId: ids }, 'upload');
  // Cells without a value go out as null: `subCatId` 0 becomes null, as does a quantity of 'null'.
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

/** Sends the counts of the other brands without photos. Returns whether the server accepted them. */
export const uploadDisplayCompetitor = (rows: OtherBrand[], visit: ReportVisit): Promise<boolean> =>
  sendAndTell(visit, async () => ({ ...(await counts(rows)), photos: [] }));

/** Like `uploadDisplayCompetitor`, but with the photos of the report. */
export const uploadDataDisplayCompe = (rows: OtherBrand[], visit: ReportVisit, ok?: Callback, fail?: Callback) =>
  sendAndTell(visit, () => counts(rows), ok, fail);
