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
  /** A row as it travels. */
  detailOf: (row: Item) => object;
  /** What the photos state. */
  accuracy: number;
}

type OnText = (message: string) => unknown;

/** An accepted report with any other text is not finished. */
const isFinal = (reply: UploadReply) => textOf(reply) === 'Đã gửi báo cáo';

/**
 * The send of displays to an address of its own; one of the callbacks hears the server's text. The photo files are
 * theirs. All rows of the visit are marked, also those left empty. Answers whether the server has them.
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
    // Some reports go in two such sends: the one that is accepted must not close them over the other.
    const isFinished = isAccepted && isFinal(reply);
    if (!isFinished) await noteEntry(visit);
    await (isAccepted ? ok : fail)(text);
    return isFinished;
  };
};
