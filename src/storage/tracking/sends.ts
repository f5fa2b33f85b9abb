import { textOf } from '@/core/request/reply';
import { _competitorId, dravoApp, ofEdition } from '@/editions/config';
import { readReport } from '../send/reportRows';
import { type Callback, sendAndTell } from '../send/sendAndTell';
import type { ReportVisit } from '../send/sendReport';
import { trackingDetailResult } from '../tables';
import { type Ids, idsOf } from '../visitRows/ids';
import { saveValue } from '../visitRows/saveValue';
import type { Entry } from './items';

/** Makes the function that marks the entries of these trackings as sent. */
export const marking = async ({ workId, shopId }: ReportVisit, trackingId: (number | null)[]) =>
  (await readReport(trackingDetailResult, { workId, shopId, trackingId }, 'upload')).markSent;

export const trackingsOf = (entries: Entry[]) => [...new Set(entries.map(({ trackingId }) => trackingId))];

const sentEntry = ofEdition<(entry: Partial<Entry>, note: string) => object>(
  {
    [dravoApp]: ({ competitorId, display, refId, refName }) => ({
      competitorId,
      categoryId: refId,
      category: refName,
      display,
      refId,
      refName,
    }),
  },
  ({ competitorId, categoryId, category_viVN, display }, note) => ({
    competitorId,
    categoryId,
    category: category_viVN,
    display,
    note,
  }),
);

/** A visit without counts is sent as one entry of the own brand, with the reason as its note. */
const noEntries = { trackingId: 0, competitorId: _competitorId, categoryId: 0, display: 0 };

/**
 * Sends the counts of a visit and tells the user the result. After an acceptance, the callback gets the server's text.
 */
export const UploadTrackingDisplay = (
  visit: ReportVisit,
  entries: Entry[],
  note: string,
  callback?: (message: string) => unknown,
) =>
  sendAndTell(
    visit,
    async () => {
      if (entries.length) {
        const data = entries.map((entry) => sentEntry(entry, note));
        return { data, markSent: await marking(visit, trackingsOf(entries)) };
      }
      const { workId, shopId } = visit;
      const entry = { ...noEntries, workId, shopId, subCatId: 0, note, upload: 0 };
      await saveValue(trackingDetailResult, entry, { key: ['workId', 'shopId', 'trackingId'], set: ['note'] });
      const { competitorId, categoryId, display } = noEntries;
      const data = [{ competitorId, categoryId, category: '', display, note }];
      return { data, markSent: await marking(visit, [noEntries.trackingId]) };
    },
    (reply) => callback?.(textOf(reply)),
  );

/** Sends the answers of a survey as the screen holds them. */
export const dataSurveyResult = (
  rows: object[],
  visit: ReportVisit,
  trackingIds: Ids,
  onDone?: Callback,
  onFail?: Callback,
) =>
  sendAndTell(visit, async () => ({ data: rows, markSent: await marking(visit, idsOf(trackingIds)) }), onDone, onFail);
