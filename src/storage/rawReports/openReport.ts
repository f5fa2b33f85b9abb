import { isAskedAgain } from '../visits/reportState';
import { askRealTime, loadReport, ofDay, type ReportFilter, type Source } from './loaders';
import { insertRawReport, itemUploaded, type RawReport, rowsIn } from './rawReports';

export interface OpenReport<Item> {
  rows: Item[];
  isSent: boolean;
  /** What came with the rows of a report that the server keeps: `config`, `typeAction`, `details` … */
  served?: Partial<RawReport> & Record<string, unknown>;
  /** Why the server's rows are not there; those that the phone has may be. */
  error?: string;
}

/** Opens a report that the phone keeps; `seed` makes its rows when neither phone nor server has any. */
export async function openKept<Item extends object>(
  filter: ReportFilter,
  day: number,
  source: Source,
  seed?: () => Promise<Item[]>,
  isWanted?: () => boolean,
): Promise<OpenReport<Item>> {
  const { shopId, reportId } = filter;
  const { data: rows = [], error, refusal } = await loadReport<Item>(filter, day, source, isWanted);
  const { isUploaded } = await itemUploaded({ shopId, auditDate: day }, reportId);
  const isSent = isUploaded === 1 && !(await isAskedAgain({ shopId, reportId, workDate: day }));
  if (rows.length || !seed) return { rows, isSent, error: error ?? refusal };
  const made = await seed();
  const record = { shopId: shopId ?? null, reportDate: day, jsonData: JSON.stringify(made) };
  await insertRawReport({ ...record, jsonPhoto: '[]', isUploaded: 0 }, reportId);
  return { rows: made, isSent };
}

/** What tells a report from a row: servers may leave out the rows when there are none. */
const members = ['jsonData', 'config', 'isUploaded'];

/** Opens a report that the server alone keeps. */
export async function openRealTime<Item extends object>(filter: ReportFilter, day: number): Promise<OpenReport<Item>> {
  const { data, error, refusal } = await askRealTime<Item & OpenReport<Item>['served']>(ofDay(filter, day));
  const [served] = data ?? [];
  // A report is one element with its rows in a text; a list is the elements themselves.
  const rows = served && members.some((name) => name in served) ? rowsIn<Item>(served) : (data ?? []);
  return { rows, served, isSent: served?.isUploaded === 1, error: error ?? refusal };
}
