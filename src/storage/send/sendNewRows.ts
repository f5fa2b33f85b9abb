import { ToastSuccess } from '@/core/overlay/toasts';
import type { Statement } from '@/platform/sqlite';
import { write } from '../database/rows';
import { taskList } from '../tables';
import { forgetEntries, notingEntry } from '../visits/reportState';
import { type NewPlan, sendNew } from './sendNew';
import { finishing, type ReportVisit } from './sendReport';
import { nameOf as nameOfReport } from './underway';

interface Plan<Row> extends Omit<NewPlan<Row>, 'name' | 'items'> {
  visit: ReportVisit;
  rows: readonly Row[];
  /** What says that the server has them. */
  marking: (rows: Row[]) => Statement[];
  /** What else the report takes from an acceptance. */
  closing?: (visit: ReportVisit) => Statement[];
}

/**
 * Sends the rows of a report that the server would enter twice; answers whether it has them all. As long as one is left,
 * the report stays open.
 */
export async function sendNewRows<Row>(report: Plan<Row>): Promise<boolean> {
  const { visit, rows, marking, closing = finishing, ...plan } = report;
  const settled = (items: Row[]) => write(taskList, () => marking(items));
  const sent = await sendNew<Row>({ ...plan, settled, name: `ROWS ${nameOfReport(visit)}`, items: rows });
  if (!sent?.some(({ isAccepted, isFound }) => isAccepted || isFound)) return false;
  const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
  const isAll = taken.length === rows.length;
  const mayArrive = sent.some(({ isLost }) => isLost);
  // What may still arrive keeps it open by itself; any other rest does so until it is sent or deleted.
  const rest = isAll ? [] : notingEntry(visit);
  await write(taskList, () => [...marking(taken), ...(mayArrive ? [] : [...closing(visit), ...rest])]);
  if (sent.every(({ isAccepted, isFound }) => isAccepted && isFound)) {
    // No send has taken what was noted since the one before.
    await forgetEntries(visit);
    ToastSuccess('Đã gửi hết dữ liệu');
  }
  return isAll;
}
