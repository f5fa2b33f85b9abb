import { isAskedAgain } from '../visits/reportState';
import { askRealTime, loadReport, ofDay, type ReportFilter, type Source } from './loaders';
import { insertRawReport, itemUploaded, type RawReport, rowsIn } from './rawReports';

export interface OpenReport<Item> {
  rows: Item[];
  isSent: boolean;
  /** What came with the rows of a report that is only saved on the server: `config`, `typeAction`, `details` … */
  served?: Partial<RawReport> & Record<string, unknown>;
  /** Why the server's rows could not be loaded. `rows` may still have those of the phone. */
  error?: string;
}

/** Opens a report that is saved on the phone. `seed` makes its rows if neither phone nor server has any. */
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

/** Members that a report has and a row does not. Servers may leave out `jsonData` if there are no rows. */
const members = ['jsonData', 'config', 'isUploaded'];

/** Opens a report that is only saved on the server. */
export async function openRealTime<Item extends object>(filter: ReportFilter, day: number): Promise<OpenReport<Item>> {
  const { data, error, refusal } = await askRealTime<Item & OpenReport<Item>['served']>(ofDay(filter, day));
  const [served] = data ?? [];
  // The reply is either one report, which has its rows as a text, or the list of rows itself.
  const rows = served && members.some((name) => name in served) ? rowsIn<Item>(served) : (data ?? []);
  return { rows, served, isSent: served?.isUploaded === 1, error: error ?? refusal };
}
