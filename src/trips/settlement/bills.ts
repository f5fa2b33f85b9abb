import { type Flag, isOn, listIn } from '@/core/format/read';
import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;
/** Whole VND, which may come as a text. */
type Money = Flag | undefined;

/** The costs of a month, summed up by what happens to them. */
export interface TripBillSummary {
  confirmCosts?: Money;
  prevCosts?: Money;
  waitCosts?: Money;
  nextCosts?: Money;
  cancelCosts?: Money;
}

/** What the user may do with the costs of a trip. */
interface Rights {
  isCanEdit?: Flag;
  isCanCancel?: Flag;
  /**
   * 1: the action is offered in the list of the month, otherwise next to the trip's bills. For `isCanNextInView`, 2
   * means nowhere.
   */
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

/** A trip in the list of its month. */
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

/** The costs of one kind with their bills. */
export interface TripCostRecord {
  itemId: Id;
  costs?: Money;
  costVAT?: Money;
  /** The part that is carried over to the next month. `costs` does not include it. */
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
  /** The path or address on the server. */
  link: string;
  name: string;
  uri?: string;
  size?: number;
  /** The link as the user typed it. */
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

/** Whether an administrator has returned a trip or its costs for correction. */
export const isReturned = ({ statusId }: { statusId?: number | null }) => returned.includes(Number(statusId));

export const isDropped = ({ statusId }: TripCostRecord) => Number(statusId) === dropped;

/** Whether costs can be changed: not if they were dropped, and in a returned trip only if they were returned, too. */
export const mayChange = (detail: TripBillDetail, cost: TripCostRecord) =>
  isOn(detail.isCanEdit) && !isDropped(cost) && (!isReturned(detail) || isReturned(cost));

export const asDropped = (cost: TripCostRecord): TripCostRecord => ({ ...cost, statusId: dropped });
