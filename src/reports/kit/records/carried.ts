import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import type { ReportVisit } from '@/storage/send/sendReport';
import { mayHaveArrived } from '@/storage/visits/reportState';

const nameOf = (visit: ReportVisit, code: string) => `${draftOfDay(visit, code)} SENT`;

/** Before a send: what goes with it. Answers whether the phone keeps that. */
export const noteCarried = (visit: ReportVisit, code: string, records: readonly object[]) =>
  writeDraft(nameOf(visit, code), records);

/** The records of a send without an answer: the server may have them as they were. */
export const carriedRecords = async <Row>(visit: ReportVisit, code: string): Promise<Row[]> =>
  (await mayHaveArrived(visit)) ? (listIn<Row>(await readDraft(nameOf(visit, code))) ?? []) : [];

const question =
  'Lần gửi trước không có phản hồi: hệ thống có thể đã nhận dữ liệu này và sẽ không thay đổi theo. Bạn vẫn muốn tiếp tục?';

export const mayDiffer = () => confirm('Chú ý', question, 'Tiếp tục', 'Không');
