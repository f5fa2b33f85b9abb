import { checkNetwork } from '@/core/network/network';
import { askRealTime, loadReport, ofDay, type ReportFilter } from './loaders';
import { insertRawReport, itemUploaded, type RawReport, removeRawReport, rowsIn } from './rawReports';

export interface OpenReport<Item> {
  rows: Item[];
  isSent: boolean;
  /** What came with the rows of a report that the server keeps: `config`, `typeAction`, `details` … */
  served?: Partial<RawReport> & Record<string, unknown>;
  error?: string;
}

interface Opening<Item> {
  seed?: () => Promise<Item[]>;
  fresh?: boolean;
}

/** Opens a report that the phone keeps. */
export async function openKept<Item extends object>(
  filter: ReportFilter,
  day: number,
  { seed, fresh }: Opening<Item>,
): Promise<OpenReport<Item>> {
  const { shopId, reportId } = filter;
  if (fresh && (await checkNetwork())) await removeRawReport(shopId, reportId, day);
  const { data: rows = [], error, refusal } = await loadReport<Item>(filter, day);
  const { isUploaded } = await itemUploaded({ shopId, auditDate: day }, reportId);
  const isSent = isUploaded === 1;
  if (rows.length || !seed) return { rows, isSent, error: error ?? refusal };
  const made = await seed();
  const record = { shopId: shopId ?? null, reportDate: day, jsonData: JSON.stringify(made) };
  await insertRawReport({ ...record, jsonPhoto: '[]', isUploaded: 0 }, reportId);
  return { rows: made, isSent };
}

/** Opens a report that the server alone keeps. */
export async function openRealTime<Item extends object>(filter: ReportFilter, day: number): Promise<OpenReport<Item>> {
  const { data, error, refusal } = await askRealTime<Item & OpenReport<Item>['served']>(ofDay(filter, day));
  const [served] = data ?? [];
  // A report is one element with its rows in a text; a list is the elements themselves.
  const rows = typeof served?.jsonData === 'string' ? rowsIn<Item>(served) : (data ?? []);
  return { rows, served, isSent: served?.isUploaded === 1, error: error ?? refusal };
}
