import { listIn, recordIn, someIn } from '@/core/format/read';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, jsonReply, type RequestParts, request, send } from '@/core/request/request';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { device } from '@/platform/device';
import type { Position } from '@/platform/location/types';
import { accessLog } from '../download/deviceLog';
import type { Id } from '../rawReports/rawReports';

/** A dealer, an area, a province and a district that belong together. */
export interface AreaFilterRow {
  dealerName: string | null;
  areaName: string | null;
  provinceName: string | null;
  districtName: string | null;
}

/** A statistic. `pageName` is its kind. */
export interface DashboardItem {
  pageName: string;
  chartName: string | null;
  /** JSON: its rows. */
  chartData: string | null;
  /** JSON: the lines behind the rows. */
  detailData?: string | null;
  /** JSON: the photos that prove the rows. */
  dataPhoto?: string | null;
  listMonth?: unknown;
  details?: string | null;
}

/** The codes of summaries. The server may name others. */
export const TYPE_DASHBOARD = {
  Menu: 'MENU',
  MenuForm: 'MENUFORM',
  Attendant: 'ATTENDANT',
  SellOut: 'SELLOUT',
  SellOutByHiend: 'SELLOUTBYHIEND',
  SellOutByCate: 'SELLOUTBYCATE',
  SellIn: 'SELLIN',
  KPI5: 'KPI5',
  Target: 'TARGET',
  TargetRow: 'TARGETROW',
  TargetBySr: 'TARGETBYSR',
  TargetBy: 'TARGETBY',
  Routing: 'ROUTING',
  SSub: 'SSUB',
  SellOutMonth: 'BYMONTH',
  SummaryByStore: 'SUMMARYSELLBYDAY',
  SellOutByWeek: 'SELLOUTBYWEEK',
  StatisticsDaily: 'STATISTICSDAILY',
  Working: 'WORKING',
  Status: 'STATUS',
} as const;

/** Which details to load. The month and `tagView`, the kind of headings, are only for sales. */
export interface DashboardDetailsRequest {
  dashboardType: 'SELLIN' | 'DISPLAY' | 'DISPLAYSHARE';
  /** 0: all stores. */
  shopId: Id;
  yearValue?: number;
  monthValue?: number;
  tagView?: string;
}

/** The position of the phone. */
export type LocationFix = Position;

/** Filters a manager's charts. Null stands for everything. */
export type ManagerFilter = Record<'AreaCode' | 'DealerCode' | 'CategoryId' | 'PositionId', Id>;

/** The sell-out of a region, a dealer, a store and so on. */
export interface ManagerSeriesRow {
  lableName?: string | null;
  target?: number | null;
  actual?: number | null;
  /** 1 is the whole target. */
  percent?: number | null;
  percentText?: string | null;
}

interface MonthOfStore {
  year: number;
  month: number;
  shopId: Id;
}

const refused = (messager: string): ApiReply => ({ statusId: 500, messager });
const from = (address: string, more?: Partial<Endpoint<ApiReply>>): Endpoint<ApiReply> => ({
  address,
  patience: 30_000,
  failure: ({ message }) => refused(message),
  ...more,
});
const posted = { method: 'POST', twice: true } as const;

/** Not called after a failure. */
type On<Data> = (data: Data) => unknown;

type Ask = typeof request<ApiReply>;
/** For some figures the reply must have status 200 (`accepted`), for others the HTTP response must (`answered`). */
const accepted: Ask = async (endpoint, parts) => {
  const reply = await request(endpoint, parts);
  return statusOf(reply) === 200 ? reply : refused('');
};
const answered: Ask = (endpoint, parts) =>
  send(endpoint, parts, async (response) => (response.ok ? jsonReply<ApiReply>(response) : refused('')));

/** Whether the data is a list with rows, or a record that has such a list. */
const holdsRows = (data: unknown) => !!someIn(data) || Object.values(recordIn(data) ?? {}).some((list) => someIn(list));

/**
 * Passes on the data of a reply if it has status 200 or any rows, because not every server sends the status with them.
 */
async function hear<Data>(
  endpoint: Endpoint<ApiReply>,
  parts: RequestParts,
  read: (data: unknown) => Data,
  onData: On<Data>,
  ask: Ask = request,
): Promise<void> {
  const reply = await ask(endpoint, parts);
  if (statusOf(reply) === 200 || holdsRows(reply.data)) await onData(read(reply.data));
}
const rows = <Row>(data: unknown): Row[] => listIn<Row>(data) ?? [];
/** A record of lists: `table`, `table1` and so on. */
const tables = (data: unknown) => recordIn(data) ?? {};

const acceptedRows = <Row>(reply: ApiReply) => (statusOf(reply) === 200 ? rows<Row>(reply.data) : undefined);
/** Rows count whatever the status is. Without rows, a refusal returns undefined. */
function rowsAnyway<Row>(reply: ApiReply): Row[] | undefined {
  const found = listIn<Row>(reply.data);
  return found?.length || !statusOf(reply) ? found : acceptedRows(reply);
}

/** Also called after a failure, then with the text for the user. */
type OnRows<Row> = (rows: Row[], error: string | null) => unknown;

const fault = 'Lỗi dữ liệu: ';

async function hearAll<Row>(
  endpoint: Endpoint<ApiReply>,
  parts: RequestParts,
  onRows: OnRows<Row>,
  title = fault,
  read: (reply: ApiReply) => Row[] | undefined = acceptedRows,
) {
  const reply = await request(endpoint, parts);
  const found = read(reply);
  if (found) await onRows(found, null);
  else await onRows([], title + (textOf(reply) || WARNING_CONNECT_SERVER));
}
const hearAnyway = <Row>(endpoint: Endpoint<ApiReply>, parts: RequestParts, onRows: OnRows<Row>) =>
  hearAll(endpoint, parts, onRows, fault, rowsAnyway<Row>);

const series = (name: string) => (filter: ManagerFilter, onRows: OnRows<ManagerSeriesRow>) =>
  hearAll(from(`dashboard/${name}`, posted), { body: filter }, onRows);

const displayStatus = from('dashboard/displaystatus');

/** Loads the server's figures when a screen shows them. */
export const DashboardAPI = {
  /**
   * Reports the employee's phone and its position. The next position waits for the reply, which may never come if the
   * network breaks off on the way. While the user is away, Android 16 also counts the wait: after half an hour in a day,
   * it drops all further positions.
   */
  LogUserAccess: async (fix: LocationFix) =>
    request(from('dashboard/loginapp', { method: 'POST', patience: 10_000 }), {
      body: await accessLog(await device.uniqueId(), fix),
    }),

  /** The statistics of a store, in the server's order. */
  GetDataDashboardByShop: (ShopId: Id, onItems: On<DashboardItem[]>) =>
    hear(from('dashboard/getdata'), { headers: { ShopId } }, rows<DashboardItem>, onItems),
  /** The statistics of the signed-in employee. */
  GetDataDashboard: (onItems: On<DashboardItem[]>) => hear(from('dashboard/getdata'), {}, rows<DashboardItem>, onItems),
  GetDataDashboardBySup: (onData: On<unknown>) => hear(from('dashboard/getdata/bysup'), {}, (data) => data, onData),

  /**
   * The rows of a code of `TYPE_DASHBOARD`. Undefined if the reply has no list, which some cards tell from an empty
   * one.
   */
  DataSummary: <Row = object>(typeDashboard: string, onRows: On<Row[] | undefined>) =>
    hear(from('dashboard/summary'), { headers: { typeDashboard } }, listIn<Row>, onRows, answered),
  GetDailySummary: (onTables: On<Record<string, unknown>>) =>
    hear(from('dashboard/dailysummary'), {}, tables, onTables, answered),

  /** The figures under the greeting of the Zeph home. */
  ZephSummaryTop: <Row = object>(onRows: On<Row[]>) =>
    hear(from('dashboard/zephsummarytop'), {}, rows<Row>, onRows, accepted),
  /** The week of the day that is `pageNum` days after `planDate`. */
  ZephPLanbyWeekly: <Row = object>(week: { pageNum: number; planDate: string }, onDays: On<Row[]>) =>
    hear(from('dashboard/zephplanbyplan', posted), { body: week }, rows<Row>, onDays, accepted),

  /** The days of a month with their sales. `ShopId` 0 stands for all stores. */
  GetDataDashboardDetail: <Row = object>(
    Month: number,
    Year: number,
    ShopId: Id,
    onDays: On<Row[]>,
    DashboardType = '',
  ) =>
    hear(
      from('dashboard/detail/bymonth'),
      { headers: { Month, Year, ShopId: ShopId ?? 0, DashboardType } },
      rows<Row>,
      onDays,
    ),
  GetDataProgressReport: (Month: number, Year: number, onTables: On<Record<string, unknown>>) =>
    hear(from('dashboard/progressreport'), { headers: { Month, Year } }, tables, onTables),
  GetDataProgressAttendant: (Month: number, Year: number, onTables: On<Record<string, unknown>>) =>
    hear(from('dashboard/progressattendant'), { headers: { Month, Year } }, tables, onTables),
  RoutingMonthLy: <Row = object>(month: number, year: number, onDays: On<Row[]>) =>
    hear(from('dashboard/routingmonth'), { headers: { month, year } }, rows<Row>, onDays, accepted),
  MaketOverView: <Row = object>(month: number, year: number, onRows: On<Row[]>) =>
    hear(from('dashboard/maketoverview'), { headers: { month, year } }, rows<Row>, onRows, accepted),

  /** The days of a month with their figures. */
  GetDataKPISummary: <Row = object>(month: number, year: number, onDays: On<Row[]>) =>
    hear(from('kpi/kpisummary'), { headers: { month, year } }, rows<Row>, onDays, accepted),

  /** The lists of a bonus, whatever the reply's status is. The month is a JSON text and is sent unchanged. */
  async GetDataIncentive(month: string, onTables: On<Record<string, unknown>>) {
    const found = recordIn((await request(from('dashboard/incentive', posted), { body: month })).data);
    if (found) await onTables(found);
  },
  /** A store's stock: what came in, what went out and what is left. */
  DataDetailSummarySSub: <Row = object>(filter: MonthOfStore, onRows: OnRows<Row>) =>
    hearAll(from('dashboard/summaryssub', posted), { body: filter }, onRows, ''),
  DataDashboardByType: <Row = object>(
    filter: { year: number; month: number; typeDashboard: string },
    onRows: OnRows<Row>,
  ) => hearAll(from('dashboard/dashboardbytype', posted), { body: filter }, onRows, ''),
  /** The lines behind a figure. */
  GetDashboardDetails: <Row = object>(filter: DashboardDetailsRequest, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/detailbytype', posted), { body: filter }, onRows),

  /** The week of a manager's employees, in groups. The dates are sent as the list of weeks has them. */
  GetDataManagerPlan: <Row = object>(FromDate: string | null, ToDate: string | null, onGroups: On<Row[]>) =>
    hear(
      from('workingplan/managerplan'),
      { headers: { FromDate, ToDate } },
      (data) => rows<Row>(tables(data).table),
      onGroups,
    ),

  /** The results of a store. */
  GetSummaryDataByShop: <Row = object>(shopId: Id, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/summary/byshop'), { headers: { shopId } }, onRows),
  /** Which stores have their display reports, as the whole reply. `GetSummaryDisplayStatus` passes on only the rows. */
  GetDisplayStatus: () => answered(displayStatus),
  GetSummaryDisplayStatus: <Row = object>(onRows: OnRows<Row>) => hearAnyway(displayStatus, {}, onRows),
  /** Who works at a store today, with the state of a report. */
  GetDataRequiredReport: <Row = object>(shopId: Id, reportId: Id, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/requiredreport'), { headers: { shopId, reportId } }, onRows),
  /** A summary of the day for each store, or undefined after a failure. */
  GetShareReport: async <Row = object>(shopId: Id, reportDate: number) =>
    rowsAnyway<Row>(await request(from('dashboard/shareinfo'), { headers: { shopId, reportDate } })),
  /** The areas and dealers by which a manager can filter a report. */
  GetListFilter: (reportId: Id, onRows: OnRows<AreaFilterRow>) =>
    hearAll(from('dashboard/filterdata'), { headers: { reportId } }, onRows, 'Lỗi: '),
  /** The rows of a manager's charts: for the whole country, by region and so on. */
  GLNManagerSONW: series('glnmanagernw'),
  GLNManagerSObyRegion: series('glnmanagerbyregion'),
  GLNManagerSObyDealer: series('glnmanagerbydealer'),
  GLNManagerSObyCate: series('glnmanagerbycate'),
  GLNManagerSOTopStore: series('glnmanagertopstore'),
  GLNManagerSOTopSKU: series('glnmanagertopsku'),
};
