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
  /** Statements that mark the rows as sent. */
  marking: (rows: Row[]) => Statement[];
  /** Statements that close the report after an acceptance. Default: `finishing`. */
  closing?: (visit: ReportVisit) => Statement[];
}

/**
 * Sends the rows of a report that the server would otherwise enter twice. Resolves to whether the server has all of
 * them. Until then the report stays open.
 */
export async function sendNewRows<Row>(report: Plan<Row>): Promise<boolean> {
  const { visit, rows, marking, closing = finishing, ...plan } = report;
  const settled = (items: Row[]) => write(taskList, () => marking(items));
  const sent = await sendNew<Row>({ ...plan, settled, name: `ROWS ${nameOfReport(visit)}`, items: rows });
  if (!sent?.some(({ isAccepted, isFound }) => isAccepted || isFound)) return false;
  const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item);
  const isAll = taken.length === rows.length;
  const mayArrive = sent.some(({ isLost }) => isLost);
  // Rows whose answer is lost keep the report open by themselves. Other unsent rows need an entry noted for that.
  const rest = isAll ? [] : notingEntry(visit);
  await write(taskList, () => [...marking(taken), ...(mayArrive ? [] : [...closing(visit), ...rest])]);
  if (sent.every(({ isAccepted, isFound }) => isAccepted && isFound)) {
    // The server already had everything, so no send has cleared the noted entries.
    await forgetEntries(visit);
    ToastSuccess('Đã gửi hết dữ liệu');
  }
  return isAll;
}
