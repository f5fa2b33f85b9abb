import { ToastSuccess } from '@/core/overlay/toasts';
import type { Answer } from '@/core/request/ask';
import type { Statement } from '@/platform/sqlite';
import { write } from '../database/rows';
import { taskList } from '../tables';
import { noteEntry } from '../visits/reportState';
import { type NewPlan, sendNew } from './sendNew';
import { finishing, type ReportVisit } from './sendReport';
import { nameOf as nameOfReport } from './underway';

interface Plan<Row> extends Pick<NewPlan<Row>, 'id' | 'nameOf' | 'find'> {
  visit: ReportVisit;
  rows: readonly Row[];
  send: (rows: readonly Row[]) => Promise<Answer>;
  /** What says that the server has them. */
  marking: (rows: Row[]) => Statement[];
  /** What closes a report of which nothing is left. */
  closing?: (visit: ReportVisit) => Statement[];
}

/**
 * Sends the rows of a report that the server would enter twice; answers whether it has them all. As long as one is left,
 * the report stays open.
 */
export async function sendNewRows<Row>(report: Plan<Row>): Promise<boolean> {
  const { visit, rows, send, marking, closing = finishing, ...plan } = report;
  let hasLeft = false;
  const sent = await sendNew<Row>({
    ...plan,
    name: `ROWS ${nameOfReport(visit)}`,
    items: rows,
    send: async (left) => {
      hasLeft = true;
      const answer = await send(left);
      return left.map(() => answer);
    },
  });
  const taken = (sent ?? []).filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
  const isAll = taken.length === rows.length;
  if (!taken.length) return false;
  await write(taskList, () => [...marking(taken), ...(isAll ? closing(visit) : [])]);
  if (!isAll) await noteEntry(visit);
  if (!hasLeft) ToastSuccess('Đã gửi hết dữ liệu');
  return isAll;
}
