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

/** A statistic, of which `pageName` names the kind. */
export interface DashboardItem {
  pageName: string;
  chartName: string | null;
  /** JSON: its rows. */
  chartData: string | null;
  /** JSON: the lines behind them. */
  detailData?: string | null;
  /** JSON: the photos that prove them. */
  dataPhoto?: string | null;
  listMonth?: unknown;
  details?: string | null;
}

/** What a summary can be asked for. The server may name others. */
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

/** Which lines a detail shows, and for sales also of which month and under which headings. */
export interface DashboardDetailsRequest {
  dashboardType: 'SELLIN' | 'DISPLAY' | 'DISPLAYSHARE';
  /** 0: all stores. */
  shopId: Id;
  yearValue?: number;
  monthValue?: number;
  tagView?: string;
}

/** Where the phone is. */
export type LocationFix = Position;

/** What a manager's charts are narrowed to; null is everything. */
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

/** Hears nothing of a failure. */
type On<Data> = (data: Data) => unknown;

type Ask = typeof request<ApiReply>;
/** Some figures count only when the reply says 200, others only when the response does. */
const accepted: Ask = async (endpoint, parts) => {
  const reply = await request(endpoint, parts);
  return statusOf(reply) === 200 ? reply : refused('');
};
const answered: Ask = (endpoint, parts) =>
  send(endpoint, parts, async (response) => (response.ok ? jsonReply<ApiReply>(response) : refused('')));

/** A row, or a list with one. */
const holdsRows = (data: unknown) => !!someIn(data) || Object.values(recordIn(data) ?? {}).some((list) => someIn(list));

/** Hands over what a reply holds: not every server says 200 beside its figures. A refusal without any is none. */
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
/** What holds several lists, `table`, `table1` and so on. */
const tables = (data: unknown) => recordIn(data) ?? {};

const acceptedRows = <Row>(reply: ApiReply) => (statusOf(reply) === 200 ? rows<Row>(reply.data) : undefined);
/** They count whatever the server says with them; a refusal without any is one. */
function rowsAnyway<Row>(reply: ApiReply): Row[] | undefined {
  const found = listIn<Row>(reply.data);
  return found?.length || !statusOf(reply) ? found : acceptedRows(reply);
}

/** Hears of a failure, too, with the text for the user. */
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

/** The figures of the server: all of them are asked for when a screen shows them, and none is kept on the phone. */
export const DashboardAPI = {
  /** Tells where the employee is. */
  LogUserAccess: async (fix: LocationFix) =>
    request(from('dashboard/loginapp', { method: 'POST' }), { body: await accessLog(await device.uniqueId(), fix) }),

  /** The statistics of a store, in the server's order. */
  GetDataDashboardByShop: (ShopId: Id, onItems: On<DashboardItem[]>) =>
    hear(from('dashboard/getdata'), { headers: { ShopId } }, rows<DashboardItem>, onItems),
  /** Those of who is signed in. */
  GetDataDashboard: (onItems: On<DashboardItem[]>) => hear(from('dashboard/getdata'), {}, rows<DashboardItem>, onItems),
  GetDataDashboardBySup: (onData: On<unknown>) => hear(from('dashboard/getdata/bysup'), {}, (data) => data, onData),

  /** The rows of a code of `TYPE_DASHBOARD`; nothing when the reply has no list, which some cards tell from an empty one. */
  DataSummary: <Row = object>(typeDashboard: string, onRows: On<Row[] | undefined>) =>
    hear(from('dashboard/summary'), { headers: { typeDashboard } }, listIn<Row>, onRows, answered),
  GetDailySummary: (onTables: On<Record<string, unknown>>) =>
    hear(from('dashboard/dailysummary'), {}, tables, onTables, answered),

  /** What the Zeph home has under its greeting. */
  ZephSummaryTop: <Row = object>(onRows: On<Row[]>) =>
    hear(from('dashboard/zephsummarytop'), {}, rows<Row>, onRows, accepted),
  /** The week that lies so many days from a day. */
  ZephPLanbyWeekly: <Row = object>(week: { pageNum: number; planDate: string }, onDays: On<Row[]>) =>
    hear(from('dashboard/zephplanbyplan', posted), { body: week }, rows<Row>, onDays, accepted),

  /** The days of a month with their sales, of all stores for 0. */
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

  /** The lists of a bonus, whatever the server says with them. The month is a JSON text, which goes as it is. */
  async GetDataIncentive(month: string, onTables: On<Record<string, unknown>>) {
    const found = recordIn((await request(from('dashboard/incentive', posted), { body: month })).data);
    if (found) await onTables(found);
  },
  /** What came in to a store, went out, and is left. */
  DataDetailSummarySSub: <Row = object>(filter: MonthOfStore, onRows: OnRows<Row>) =>
    hearAll(from('dashboard/summaryssub', posted), { body: filter }, onRows, ''),
  DataDashboardByType: <Row = object>(
    filter: { year: number; month: number; typeDashboard: string },
    onRows: OnRows<Row>,
  ) => hearAll(from('dashboard/dashboardbytype', posted), { body: filter }, onRows, ''),
  /** The lines behind a figure. */
  GetDashboardDetails: <Row = object>(filter: DashboardDetailsRequest, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/detailbytype', posted), { body: filter }, onRows),

  /** What the employees of a manager do in a week, which is told as the list of weeks has it; a group each row. */
  GetDataManagerPlan: <Row = object>(FromDate: string | null, ToDate: string | null, onGroups: On<Row[]>) =>
    hear(
      from('workingplan/managerplan'),
      { headers: { FromDate, ToDate } },
      (data) => rows<Row>(tables(data).table),
      onGroups,
    ),

  /** What a store has reached. */
  GetSummaryDataByShop: <Row = object>(shopId: Id, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/summary/byshop'), { headers: { shopId } }, onRows),
  /** Which stores have their display reports: the reply, and its rows. */
  GetDisplayStatus: () => answered(displayStatus),
  GetSummaryDisplayStatus: <Row = object>(onRows: OnRows<Row>) => hearAnyway(displayStatus, {}, onRows),
  /** Who still has to report at a store. */
  GetDataRequiredReport: <Row = object>(shopId: Id, reportId: Id, onRows: OnRows<Row>) =>
    hearAnyway(from('dashboard/requiredreport'), { headers: { shopId, reportId } }, onRows),
  /** A day at the stores in short; nothing when it does not come. */
  GetShareReport: async <Row = object>(shopId: Id, reportDate: number) =>
    rowsAnyway<Row>(await request(from('dashboard/shareinfo'), { headers: { shopId, reportDate } })),
  /** What a report of managers can be narrowed to. */
  GetListFilter: (reportId: Id, onRows: OnRows<AreaFilterRow>) =>
    hearAll(from('dashboard/filterdata'), { headers: { reportId } }, onRows, 'Lỗi: '),
  /** What a manager's charts show: the whole country, and its parts. */
  GLNManagerSONW: series('glnmanagernw'),
  GLNManagerSObyRegion: series('glnmanagerbyregion'),
  GLNManagerSObyDealer: series('glnmanagerbydealer'),
  GLNManagerSObyCate: series('glnmanagerbycate'),
  GLNManagerSOTopStore: series('glnmanagertopstore'),
  GLNManagerSOTopSKU: series('glnmanagertopsku'),
};
