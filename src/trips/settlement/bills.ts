import { type Flag, isOn, listIn } from '@/core/format/read';
import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;
/** Whole VND, which may come as a text. */
type Money = Flag | undefined;

/** What becomes of the costs of a month. */
export interface TripBillSummary {
  confirmCosts?: Money;
  prevCosts?: Money;
  waitCosts?: Money;
  nextCosts?: Money;
  cancelCosts?: Money;
}

/** What the server lets be done with the costs of a trip. */
interface Rights {
  isCanEdit?: Flag;
  isCanCancel?: Flag;
  /** 1: among the trips of the month; else beside the trip's bills. The same of the next one, where 2 is nowhere. */
  isCancelInView?: Flag;
  isCanNext?: Flag;
  isCanNextInView?: Flag;
  isCanSubmit?: Flag;
}

export interface Places {
  provinceFrom?: Text;
  provinceTo?: Text;
  /** JSON: its provinces or points. */
  provinceList?: Text;
  isUsePoint?: Flag;
}

/** The kinds of costs, as trips and their bills name them. */
export type CostName = 'hotelCosts' | 'moveCosts' | 'supportKMCosts' | 'foodCosts' | 'otherCosts';

/** A trip among those of its month. */
export interface TripBillRow extends Rights, Places, Partial<Record<CostName, Money>> {
  detailId: Id;
  billInfoId: Id;
  workingScheduleId: Id;
  statusId: number;
  /** JSON: the statuses of the month, in the first row. */
  listTab?: Text;
  fromDate: Text;
  toDate: Text;
  totalCosts?: Money;
  note?: Text;
  confirmNote?: Text;
}

/** A trip with its bills. */
export interface TripBillDetail extends Rights, Places, Partial<Record<CostName, Text>> {
  detailId: Id;
  billInfoId: Id;
  workingScheduleId: Id;
  statusId: number;
  statusName?: Text;
  colorHightlight?: Text;
  employeeCode: Text;
  employeeName: Text;
  fromDate: Text;
  toDate: Text;
  dayWork?: Flag;
  nightWork?: Flag;
  adminNote?: Text;
  adminTime?: Text;
  /** JSON: its kinds of costs. */
  listTab?: Text;
}

/** A kind of costs, as the server names it. */
export interface CostTab {
  ref_Name: CostName;
  nameVN: Text;
}

/** What a trip has cost of one kind, and its bills. */
export interface TripCostRecord {
  itemId: Id;
  costs?: Money;
  costVAT?: Money;
  /** Of the costs, what the next month settles. */
  nextCosts?: Money;
  note?: Text;
  isRequestNote?: Flag;
  statusId?: number | null;
  /** JSON. */
  billFile?: Text;
  confirmFile?: Text;
}

export const fileTypes = { pdf: 0, link: 1, photo: 2 } as const;

export interface BillFileEntry {
  index?: number;
  /** 0: a PDF, 1: what the server has fetched from a link, 2: a photo. */
  type: number;
  /** Where the server keeps it. */
  link: string;
  name: string;
  uri?: string;
  size?: number;
  /** As it was typed. */
  url?: string;
  /** 1: the server has it among the bills. */
  isSend?: number;
}

const costNames: readonly CostName[] = ['foodCosts', 'hotelCosts', 'moveCosts', 'otherCosts', 'supportKMCosts'];

export const costOf = (detail: TripBillDetail, name: CostName): TripCostRecord | undefined =>
  listIn<TripCostRecord>(detail[name])?.[0];

/** The kinds of costs that a trip has. */
export const costTabs = (detail: TripBillDetail) =>
  (listIn<CostTab>(detail.listTab) ?? []).flatMap((tab) => {
    const cost = costOf(detail, tab.ref_Name);
    return cost ? { ...tab, key: tab.ref_Name, title: tab.nameVN, cost } : [];
  });

export const billsOf = ({ billFile }: Pick<TripCostRecord, 'billFile'>) => listIn<BillFileEntry>(billFile) ?? [];

/** How many bills a trip has. */
export const countBills = (detail: TripBillDetail) =>
  costNames.reduce((sum, name) => sum + billsOf(costOf(detail, name) ?? {}).length, 0);

const returned = [3, 4];
const dropped = 7;

/** An administrator wants it to be mended. */
export const isReturned = ({ statusId }: { statusId?: number | null }) => returned.includes(Number(statusId));

export const isDropped = ({ statusId }: TripCostRecord) => Number(statusId) === dropped;

/** Costs can be changed until they are dropped; of a trip that was returned, those that were. */
export const mayChange = (detail: TripBillDetail, cost: TripCostRecord) =>
  isOn(detail.isCanEdit) && !isDropped(cost) && (!isReturned(detail) || isReturned(cost));

export const asDropped = (cost: TripCostRecord): TripCostRecord => ({ ...cost, statusId: dropped });
