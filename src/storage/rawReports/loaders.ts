import { TODAY, today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, type RequestParts, request } from '@/core/request/request';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { replaceTable } from '../database';
import { mobileRaw } from '../tables';
import { forgetEntries } from '../visits/reportState';
import {
  checkRawReport,
  type Id,
  insertRawReport,
  type RawReport,
  readableRows,
  removeSentReport,
  rowsIn,
} from './rawReports';

/** Which report the server is asked for. */
export interface ReportFilter {
  /** 0 for a report that belongs to no store. */
  shopId: Id;
  reportId: Id;
  typeReport?: 'DISPLAY' | 'POSM' | 'PRODUCT';
  /** YYYYMMDD, when it is not today. */
  workDate?: number;
  month?: number;
  year?: number;
}

/** The data, or the text of a failure. After a failure there may still be data from the phone. */
export interface Loaded<Data> {
  data?: Data;
  /** The request failed, or the data can't be read or saved. */
  error?: string;
  /** The server refuses. */
  refusal?: string;
}

type Family = Endpoint<ApiReply | { fault: string }>;

const failure = ({ message }: Error) => ({ fault: message });
const byShop: Family = { method: 'POST', address: 'download/reportbyshop', twice: true, failure };
const realTime: Family = { ...byShop, address: 'download/reportbyshop/realtime' };
// Short timeouts, because screens wait for these replies.
const configuration: Family = { ...byShop, address: 'download/reportbyshop/getconfig', patience: 30_000 };
const checking: Family = { address: 'download/reportbyshop/checking', patience: 15_000, failure };

async function ask<Item>(endpoint: Family, parts: RequestParts): Promise<Loaded<Item[]>> {
  const reply = await request(endpoint, parts);
  if ('fault' in reply) return { error: `Lỗi: ${reply.fault}` };
  if (statusOf(reply) !== 200) return { refusal: `Lỗi: ${textOf(reply)}` };
  const data = listIn<Item>(reply.data ?? []);
  return data ? { data } : { error: `Lỗi: ${WARNING_CONNECT_SERVER}` };
}

/** Loads a report from the server without saving it. */
export const askByShop = <Item>(filter: ReportFilter) => ask<Item>(byShop, { body: filter });

/** The filter for the server, which assumes today if there is no `workDate`. */
export const ofDay = (filter: ReportFilter, day: number): ReportFilter =>
  day === today() ? filter : { ...filter, workDate: day };

/**
 * Where the rows of a report come from. 'phone': the database, or the server if the database has none. 'server': the
 * server, but unsent entries stay. 'server instead': the server, and its copy replaces unsent entries, too. After a
 * failure the database stays as it is.
 */
export type Source = 'phone' | 'server' | 'server instead';

export async function loadReport<Item>(
  filter: ReportFilter,
  day: number,
  source: Source = 'phone',
  /** Returns false once the result is out of date, so that the copy replaces nothing. */
  isWanted = () => true,
): Promise<Loaded<Item[]>> {
  const { shopId = null, reportId = null } = filter;
  const kept = async () => (await checkRawReport(shopId, reportId, day)).data[0];
  try {
    const record = await kept();
    const known = record && readableRows<Item>(record);
    if (known && source === 'phone') return { data: known };
    const { data, ...failures } = await askByShop<Partial<RawReport>>(ofDay(filter, day));
    if (data === undefined) return { ...failures, data: source === 'server' ? undefined : known };
    const [copy = {}] = data;
    const rows = rowsIn<Item>(copy);
    const own = { ...copy, id: undefined, shopId, reportId, reportDate: day };
    // Rows that can't be read are replaced, whatever the source.
    if (source === 'server instead' || (record && !known)) {
      if (!isWanted()) return { data: known };
      const key = { shopId, reportId, reportDate: day };
      const { err } = await replaceTable(mobileRaw, rows.length ? [own] : [], key);
      if (err) return { error: 'Lỗi dữ liệu trong máy', data: known };
      await forgetEntries({ shopId, reportId, workDate: day });
    } else if (rows.length) {
      await removeSentReport(shopId, reportId, day);
      await insertRawReport(own, reportId);
    }
    // What was entered meanwhile, or is not sent yet, counts more than the server's copy.
    const now = await kept();
    return { data: now ? rowsIn(now) : rows };
  } catch (error) {
    return { error: `Lỗi: ${(error as Error).message}` };
  }
}

type RowsCallback<Item> = (rows: Item[] | null, error: string | null, serverError: string | null) => unknown;

const loading = (source: Source) => {
  return async <Item = object>(filter: ReportFilter, callback: RowsCallback<Item>): Promise<void> => {
    const { data, error, refusal } = await loadReport<Item>(filter, filter.workDate ?? TODAY, source);
    await callback(data ?? null, error ?? null, refusal ?? null);
  };
};
export const GetDataReportByShop = loading('phone');
export const GetDataReportByShopv2 = loading('server');

type DataCallback<Item> = (data: Item[] | null, error: string | null) => unknown;

async function tell<Item>(asked: Promise<Loaded<Item[]>>, callback: DataCallback<Item>): Promise<void> {
  const { data, error, refusal } = await asked;
  await callback(data ?? null, error ?? refusal ?? null);
}

/** Loads the state of a report that is only saved on the server. */
export const askRealTime = <Item = object>(filter: ReportFilter) => ask<Item>(realTime, { body: filter });

export const GetDataReportByShop_RealTime = <Item = object>(filter: ReportFilter, callback: DataCallback<Item>) =>
  tell(askRealTime<Item>(filter), callback);

/** The settings of a report, JSON texts in the first element. */
export const GetDataConfigReport = <Item = object>(filter: ReportFilter, callback: DataCallback<Item>) =>
  tell(ask<Item>(configuration, { body: filter }), callback);

/** Whether another user edits the report of a store: then the first element has the status 500. */
export const WorkingCheckReport = <Item = object>(shopId: number, reportId: number, callback: DataCallback<Item>) =>
  tell(ask<Item>(checking, { headers: { shopId, reportId } }), callback);
