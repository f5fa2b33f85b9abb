import { TODAY } from '@/core/format/dates';
import { askRealTime, loadReport, type ReportFilter } from './loaders';
import { insertRawReport, itemUploaded, type RawReport, removeRawReport, rowsIn } from './rawReports';

export interface OpenReport<Item> {
  rows: Item[];
  isSent: boolean;
  /** What came with the rows of a report that the server keeps: `config`, `typeAction`, `details` … */
  served?: Partial<RawReport> & Record<string, unknown>;
  error?: string;
}

export interface Opening<Item> extends Pick<ReportFilter, 'shopId' | 'reportId' | 'typeReport'> {
  day: number;
  seed?: () => Promise<Item[]>;
  fresh?: boolean;
}

const filterOf = ({ shopId, reportId, typeReport, day }: Omit<Opening<object>, 'seed'>): ReportFilter => ({
  shopId,
  reportId,
  typeReport,
  workDate: day === TODAY ? undefined : day,
});

/** Opens a report that the phone keeps. */
export async function openKept<Item extends object>(opening: Opening<Item>): Promise<OpenReport<Item>> {
  const { shopId, reportId, day, seed, fresh } = opening;
  if (fresh) await removeRawReport(shopId, reportId, day);
  const { data: rows = [], error, refusal } = await loadReport<Item>(filterOf(opening));
  const { isUploaded } = await itemUploaded({ shopId, auditDate: day }, reportId);
  const isSent = isUploaded === 1;
  if (rows.length || !seed) return { rows, isSent, error: error ?? refusal };
  const made = await seed();
  const record = { shopId: shopId ?? null, reportDate: day, jsonData: JSON.stringify(made) };
  await insertRawReport({ ...record, jsonPhoto: '[]', isUploaded: 0 }, reportId);
  return { rows: made, isSent };
}

/** Opens a report that the server alone keeps. */
export async function openRealTime<Item extends object>(opening: Opening<Item>): Promise<OpenReport<Item>> {
  const { data, error, refusal } = await askRealTime<Item & OpenReport<Item>['served']>(filterOf(opening));
  const [served] = data ?? [];
  // A report is one element with its rows in a text; a list is the elements themselves.
  const rows = typeof served?.jsonData === 'string' ? rowsIn<Item>(served) : (data ?? []);
  return { rows, served, isSent: served?.isUploaded === 1, error: error ?? refusal };
}
