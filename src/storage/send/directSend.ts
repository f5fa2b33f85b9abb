import { textOf, type UploadReply } from '@/core/request/reply';
import type { PhotoInfo } from '@/core/state/types';
import type { TableDefinition } from '../tables';
import { visitDate } from '../visitRows/visitDate';
import { noteEntry } from '../visits/reportState';
import { photoRecord } from './photoEntries';
import { readReport } from './reportRows';
import { ofVisit } from './rowSends';
import { type ReportVisit, sendReport, type Way } from './sendReport';

interface DirectSend<Item> extends Pick<Way<UploadReply>, 'task'> {
  address: string;
  table: TableDefinition<{ workId: 'INTEGER'; upload: 'INTEGER' }>;
  /** Converts a row to the form in which it is sent. */
  detailOf: (row: Item) => object;
  /** The position accuracy that is stated for every photo. */
  accuracy: number;
}

type OnText = (message: string) => unknown;

/** An accepted report with any other text is not finished. */
const isFinal = (reply: UploadReply) => textOf(reply) === 'Đã gửi báo cáo';

/**
 * Makes the send function of displays that have their own address. `ok` or `fail` gets the server's text; `ok` also has
 * to send the photo files. An accepted send marks all rows of the visit, even empty ones. Resolves to whether the
 * server has them.
 */
export const directSend = <Item>({ address, table, detailOf, accuracy, task }: DirectSend<Item>) => {
  const way: Way<UploadReply> = {
    endpoint: { method: 'POST', address, failure: (error) => ({ status: 0, messeger: String(error) }) },
    body: (visit, details, photos) => ({
      WorkDate: String(visitDate(visit)),
      ShopId: visit.shopId,
      Details: JSON.stringify(details),
      Photos: JSON.stringify(photos.map((photo) => photoRecord(photo, accuracy))),
    }),
    isFinal,
    task,
    files: false,
  };
  return async (rows: Item[], photos: PhotoInfo[], visit: ReportVisit, ok: OnText, fail: OnText): Promise<boolean> => {
    const { isAccepted, text, reply } = await sendReport(way, visit, async () => {
      const { markSent } = await readReport(table, ofVisit(visit), 'upload');
      return { data: rows.map(detailOf), markSent, photos };
    });
    // Some reports are sent in two parts. If one part fails, accepting the other must not close the report.
    const isFinished = isAccepted && isFinal(reply);
    if (!isFinished) await noteEntry(visit);
    await (isAccepted ? ok : fail)(text);
    return isFinished;
  };
};
