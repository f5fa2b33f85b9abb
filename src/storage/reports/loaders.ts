import { TODAY, today } from '@/core/format/dates';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, type RequestParts, request } from '@/core/request/request';
import { checkRawReport, type Id, insertRawReport, type RawReport, removeSentReport, rowsIn } from './rawReports';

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

/** What was found, or the text of one of two failures. */
export interface Loaded<Data> {
  data?: Data;
  /** The report could not be asked for, or not be read. */
  error?: string;
  /** The server refuses. */
  refusal?: string;
}

type Reply<Data> = ApiReply<Data> | { fault: string };
type Family = Endpoint<Reply<unknown>>;

const failure = ({ message }: Error) => ({ fault: message });
const byShop: Family = { method: 'POST', address: 'download/reportbyshop', twice: true, failure };
const realTime: Family = { ...byShop, address: 'download/reportbyshop/realtime' };
const configuration: Family = { ...byShop, address: 'download/reportbyshop/getconfig' };
const checking: Family = { address: 'download/reportbyshop/checking', failure };

async function ask<Data>(endpoint: Family, parts: RequestParts): Promise<Loaded<Data | null>> {
  const reply = (await request(endpoint, parts)) as Reply<Data>;
  if ('fault' in reply) return { error: `Lỗi: ${reply.fault}` };
  if (statusOf(reply) !== 200) return { refusal: `Lỗi: ${textOf(reply)}` };
  return { data: reply.data ?? null };
}

/** What the server is asked: without a day it is for today, so that after midnight the day before has to name its own. */
export const ofDay = (filter: ReportFilter, day: number): ReportFilter =>
  day === today() ? filter : { ...filter, workDate: day };

/** The rows that the phone keeps of the report; else the server's copy, which the phone then keeps. */
export async function loadReport<Item>(filter: ReportFilter, day: number, alwaysAsk?: true): Promise<Loaded<Item[]>> {
  const { shopId, reportId } = filter;
  const kept = async () => (await checkRawReport(shopId, reportId, day)).data[0];
  try {
    const record = alwaysAsk ? undefined : await kept();
    if (record) return { data: rowsIn(record) };
    const { data, ...failures } = await ask<Partial<RawReport>[]>(byShop, { body: ofDay(filter, day) });
    if (data === undefined) return failures;
    const copy = data?.[0] ?? {};
    const rows = rowsIn<Item>(copy);
    if (rows.length) {
      await removeSentReport(shopId, reportId, day);
      await insertRawReport({ ...copy, shopId: shopId ?? null, reportDate: day }, reportId);
    }
    // What was entered meanwhile, or is not sent yet, counts more than the server's copy.
    const now = await kept();
    return { data: now ? rowsIn(now) : rows };
  } catch (error) {
    return { error: `Lỗi: ${(error as Error).message}` };
  }
}

type RowsCallback<Item> = (rows: Item[] | null, error: string | null, serverError: string | null) => unknown;

const loading = (alwaysAsk?: true) => {
  return async <Item = object>(filter: ReportFilter, callback: RowsCallback<Item>): Promise<void> => {
    const { data, error, refusal } = await loadReport<Item>(filter, filter.workDate ?? TODAY, alwaysAsk);
    await callback(data ?? null, error ?? null, refusal ?? null);
  };
};
export const GetDataReportByShop = loading();
export const GetDataReportByShopv2 = loading(true);

type DataCallback<Data> = (data: Data | null, error: string | null) => unknown;

async function tell<Data>(asked: Promise<Loaded<Data | null>>, callback: DataCallback<Data>): Promise<void> {
  const { data, error, refusal } = await asked;
  await callback(data ?? null, error ?? refusal ?? null);
}

/** The state of a report on the server, which the phone does not keep. */
export const askRealTime = <Item = object>(filter: ReportFilter) => ask<Item[]>(realTime, { body: filter });

export const GetDataReportByShop_RealTime = <Item = object>(filter: ReportFilter, callback: DataCallback<Item[]>) =>
  tell(askRealTime<Item>(filter), callback);

/** The settings of a report, JSON texts in the first element. */
export const GetDataConfigReport = <Item = object>(filter: ReportFilter, callback: DataCallback<Item[]>) =>
  tell(ask<Item[]>(configuration, { body: filter }), callback);

/** Whether another user edits the report of a store: then the first element has the status 500. */
export const WorkingCheckReport = <Item = object>(shopId: number, reportId: number, callback: DataCallback<Item[]>) =>
  tell(ask<Item[]>(checking, { headers: { shopId, reportId } }), callback);
