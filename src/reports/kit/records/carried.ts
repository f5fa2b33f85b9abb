import { listIn } from '@/core/format/read';
import { confirm } from '@/core/overlay/dialogs';
import { readDraft, writeDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import type { ReportVisit } from '@/storage/send/sendReport';
import { unanswered } from '@/storage/visits/reportState';

const nameOf = (visit: ReportVisit, code: string) => `${draftOfDay(visit, code)} SENT ${visit.reportId}`;

/** Saves which records a send takes, before it starts. Returns whether they were saved. */
export const noteCarried = (visit: ReportVisit, code: string, records: readonly object[]) =>
  writeDraft(nameOf(visit, code), records);

/** The records of sends without an answer, from any menu item: the server may have them as they were sent. */
export async function carriedRecords<Row>(visit: ReportVisit, code: string): Promise<Row[]> {
  const drafts = await Promise.all((await unanswered(visit)).map((report) => readDraft(nameOf(report, code))));
  return drafts.flatMap((draft) => listIn<Row>(draft) ?? []);
}

const question =
  'Lần gửi trước không có phản hồi: hệ thống có thể đã nhận dữ liệu này và sẽ không thay đổi theo. Bạn vẫn muốn tiếp tục?';

export const mayDiffer = () => confirm('Chú ý', question, 'Tiếp tục', 'Không');
