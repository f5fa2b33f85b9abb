import { listIn, recordIn } from '@/core/format/read';
import { type Answer, deliver } from '@/core/request/ask';
import { type ApiReply, statusOf, type UploadReply } from '@/core/request/reply';
import { type Endpoint, type RequestParts, request } from '@/core/request/request';
import type { Id } from '../rawReports/rawReports';

/** The scores that a row of the chooser shows. */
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

/** An employee at one of their stores. */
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

/** Texts and headings that the server may set for the monthly scoring. */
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

/** An item that brings points. It is sent back with all members that the server gave it, also those not listed here. */
export interface KPIItem {
  KPIId: Id;
  KPIName: string | null;
  GroupId: Id;
  GroupName?: string | null;
  SubGroupId?: Id;
  SubGroupName?: string | null;
  Decription?: string | null;
  Point?: number | string | null;
  /** The points as the user sees them. */
  mPoint?: number | string | null;
  /** The most that its group can bring. */
  GroupPoint?: number | string | null;
  IsChecked?: Flag;
  isLock?: Flag;
  /** 1: only one item of its sub-group can be ticked. */
  isSingleChoice?: Flag;
  /** The note on its sub-group. */
  note?: string | null;
  /** 1 on a sub-group that is unfolded. */
  isShowDetail?: Flag;
}

/** A group of an employee's checklist. It is sent back whole, because members not listed here identify the employee. */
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
  /** JSON: its sub-groups, each as a copy of its first item. */
  groupDetail?: string | null;
}

/** Scores that an employee was given. */
export interface KPIResultGroup {
  groupName: string | null;
  /** JSON: the scores. */
  detail: string | null;
  /** The total of all groups. */
  totalKPI: number | string | null;
}

const failed = 'Lỗi truy cập API';

/** Not called after a refusal. After a failure it gets the text for the user. */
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

/** Month and year 0 stand for the current month. */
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

/** An employee's checklist for a day (YYYYMMDD). */
export const DataKPI = (UserId: Id, ShopId: Id, WorkDate: string, onGroups: On<ScoreKPIGroup[]>) =>
  hear('kpi/datakpi', { UserId, ShopId, WorkDate }, rows<ScoreKPIGroup>, onGroups);

/** The scores of the signed-in employee between two days (YYYYMMDD). With 0 the server chooses the day. */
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
