import { listIn, recordIn } from '@/core/format/read';
import { type Answer, deliver } from '@/core/request/ask';
import { type ApiReply, statusOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, type RequestParts, request } from '@/core/request/request';
import type { Id } from '../rawReports/rawReports';

/** What stands in a row of the chooser once somebody is scored. */
interface Scores {
  numTotalKPI?: number | string | null;
  /** JSON: the scored items. */
  dataKpi?: string | null;
  colorHaveScore?: string | null;
}

export interface KPIStoreRow extends Scores {
  typeName: 'STORE';
  shopId: Id;
  shopCode: string | null;
  shopName: string | null;
  address: string | null;
}

/** An employee at one of the own stores. */
export interface KPIEmployeeRow extends Scores {
  typeName: string | null;
  employeeId: Id;
  employeeName: string | null;
  employeeCode: string | null;
  shopId: Id;
  typePG?: string | null;
  /** JSON: a `ConfigTableData`. Only that of the first row counts. */
  configTableData?: string | null;
}

/** What the server may choose for the monthly scoring. */
export interface ConfigTableData {
  titlePoint: string | null;
  titleDetail: string | null;
  /** 1: a sub-group has its heading even when it is the only one. */
  showGroupDetail: number | string | null;
}

/** Who can be scored, and where. */
export interface KPIScoringLists {
  stores: KPIStoreRow[];
  employees: KPIEmployeeRow[];
}

type Flag = number | string | null;

/** Something that brings points. The server's own members go back with it. */
export interface KPIItem {
  KPIId: Id;
  KPIName: string | null;
  GroupId: Id;
  GroupName?: string | null;
  SubGroupId?: Id;
  SubGroupName?: string | null;
  Decription?: string | null;
  Point?: number | string | null;
  /** The points as they are shown. */
  mPoint?: number | string | null;
  /** The most that its group can bring. */
  GroupPoint?: number | string | null;
  IsChecked?: Flag;
  isLock?: Flag;
  /** Of its sub-group only one can be ticked. */
  isSingleChoice?: Flag;
  /** That of its sub-group. */
  note?: string | null;
  /** Of a sub-group: it is open. */
  isShowDetail?: Flag;
}

/** A part of somebody's checklist. Members that stand nowhere here tell whose it is: it goes back whole. */
export interface ScoreKPIGroup {
  groupId: Id;
  groupName: string | null;
  /** JSON: its items. */
  detail: string | null;
  note?: string | null;
  isLock?: Flag;
  /** The scored day, as text and as YYYYMMDD. */
  auditDate?: string | null;
  workDate?: number | string | null;
  resultItem?: string | null;
  /** JSON: its sub-groups, each the first of its items. */
  groupDetail?: string | null;
}

/** Scores that an employee was given. */
export interface KPIResultGroup {
  groupName: string | null;
  /** JSON: the scores. */
  detail: string | null;
  /** Of all groups. */
  totalKPI: number | string | null;
}

const failed = 'Lỗi truy cập API';

/** Hears nothing of a refusal; of a failure with the text for the user. */
type On<Data> = (data: Data, error: string | null) => unknown;

async function hear<Data>(
  address: string,
  headers: RequestParts['headers'],
  read: (data: unknown) => Data,
  onData: On<Data>,
) {
  const reply = await request<ApiReply | null>({ address, patience: 30_000, failure: null }, { headers });
  if (!reply) await onData(read(null), failed);
  else if (statusOf(reply) === 200) await onData(read(reply.data), null);
}
const rows = <Row>(data: unknown): Row[] => listIn<Row>(data) ?? [];

/** Month and year 0 stand for now. */
export const DataScoreKPI = (byShop: number, month: number, year: number, onLists: On<KPIScoringLists>) =>
  hear(
    'kpi/datascore',
    { byShop, month, year },
    (data) => {
      const { table, table1 } = recordIn(data) ?? {};
      return { stores: rows<KPIStoreRow>(table), employees: rows<KPIEmployeeRow>(table1) };
    },
    onLists,
  );

/** Somebody's checklist of a day (YYYYMMDD). */
export const DataKPI = (UserId: Id, ShopId: Id, WorkDate: string, onGroups: On<ScoreKPIGroup[]>) =>
  hear('kpi/datakpi', { UserId, ShopId, WorkDate }, rows<ScoreKPIGroup>, onGroups);

/** What the signed-in employee was given from one day to another (YYYYMMDD); 0 leaves them to the server. */
export const DataKPIResult = (FromDate: Id, ToDate: Id, onGroups: On<KPIResultGroup[]>) =>
  hear('kpi/datakpiresult', { FromDate, ToDate }, rows<KPIResultGroup>, onGroups);

const saving: Endpoint<UploadReply> = {
  method: 'POST',
  address: 'kpi/savescore',
  twice: true,
  patience: 60_000,
  failure: { status: 500, messeger: failed },
};

export const UploadScoreKPI = (checklist: ScoreKPIGroup[]): Promise<Answer> => deliver(saving, { body: checklist });
