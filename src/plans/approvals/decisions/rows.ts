import { groupedBy } from '@/core/format/lists';
import { type Flag, listIn } from '@/core/format/read';
import type { YearTables } from '@/storage/plans/shiftPlans';
import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;

/** What an employee asks for on a day: another shift, to come late, to leave early. */
interface ConfirmRow {
  id: Id;
  planId: Id;
  employeeId: Id;
  employeeName: Text;
  /** YYYYMMDD. Sent back unchanged. */
  auditDate: Text;
  dayName: Text;
  shopId: Id;
  shopName: Text;
  shiftType: Text;
  shiftName: Text;
  reasonId: Id;

  /** The state of the request for another shift; null if there is none. */
  confirmStatus: Text;
  /** The colour of `confirmStatus`. */
  statusConfirmShift?: Text;
  shiftChange: Text;
  lastChangedName: Text;
  changeNote: Text;
  confirm: Flag;
  supNote: Text;
  /** 1: there is nothing to decide any more. Only with 0 the note can be written. */
  isLockConfirm?: Flag;

  confirmLateStatus?: Text;
  statusConfirmLate?: Text;
  timeLate?: Text;
  noteLate?: Text;
  confirmLate?: Flag;
  supNoteLate?: Text;
  isLockConfirmLate?: Flag;

  confirmEarlierStatus?: Text;
  statusConfirmEarlier?: Text;
  timeEarlier?: Text;
  noteEarlier?: Text;
  confirmEarlier?: Flag;
  supNoteEarlier?: Text;
  isLockConfirmEarlier?: Flag;
}

/** A request of sales staff, who may also change the stores of a day. */
export interface SrConfirmRow extends ConfirmRow {
  bShopId: Id;
  /** JSON: the `SrConfirmShopEntry`s. */
  shopList: Text;
  /** 1: the list of stores is open. */
  expandShops?: Flag;
  listShopName?: Text;
  /** The remaining leave, and the approved leave. */
  phepTon?: Flag;
  phepConfirm?: Flag;
}

/** A request of a promoter, with photos that prove its reasons. */
export interface PgConfirmRow extends ConfirmRow {
  /** JSON: photos, each with its `photoPath`. */
  photoEvident?: Text;
  /** 1: how often the employee has asked for each kind of change is shown below the name. */
  isShowCount?: Flag;
  countChangeShift?: Flag;
  titleChangeShift?: Text;
  countLate?: Flag;
  titleLate?: Text;
  countEarlier?: Flag;
  titleEarlier?: Text;
}

export interface SrConfirmShopEntry {
  /** If this is the employee's own id, the entry stands for the day and has only a status. */
  shopId: Id;
  employeeId: Id;
  shopName: Text;
  address: Text;
  notes: Text;
  /** 1: the store is in the plan of the day. */
  status: Flag;
  /** What the employee did with the store: "ADD" or "DEL". */
  lastStatus: Text;
  /** 0: the manager puts the store into the plan or takes it out; 1: the manager decides on the change. */
  TypeList: Flag;
  confirm: Flag;
  isLockConfirm?: Flag;
  statusChangeShop: Text;
  supNote: Text;
  /** The manager's note once it is written; `supNote` until then. */
  confirmPlanNote?: Text;
}

/** Whether the entry stands for the day instead of a store. Then there is nothing to decide or to write about it. */
export const isDayEntry = ({ shopId, employeeId }: SrConfirmShopEntry) => shopId === employeeId;

export interface PlanMarkedDate {
  planDate: Text;
  colorPlan: Text;
}

export interface ConfirmEmployeeRow {
  employeeName: Text;
}

/** A request for the manager, with its JSON columns parsed and the manager's entries. */
export type Request = ConfirmRow &
  Partial<SrConfirmRow & PgConfirmRow> & {
    /** The index among all loaded requests. It identifies the request until the next load. */
    place: number;
    shops: SrConfirmShopEntry[];
    photos: { id: number; photoPath: Text }[];
    /** Something was entered that the server does not have. */
    isChanged?: boolean;
    /** The server has a decision on the request, or may have one, so taking it back has to be sent, too. */
    mayBeDecided?: boolean;
  };

export interface Requests {
  rows: Request[];
  marks: PlanMarkedDate[];
  employees: ConfirmEmployeeRow[];
  /** The years that have loaded. */
  years: number[];
}

export type Loaded = YearTables<ConfirmRow, PlanMarkedDate, ConfirmEmployeeRow>;

/** Returns the loaded requests, with those of an employee side by side even if they are from two years. */
export const requestsIn = ({ table1, table, table2, years }: Loaded): Requests => ({
  rows: [...groupedBy(table1, 'employeeId').values()]
    .flat()
    .map((row: Partial<SrConfirmRow & PgConfirmRow> & ConfirmRow, index) => ({
      ...row,
      place: index,
      shops: listIn<SrConfirmShopEntry>(row.shopList) ?? [],
      photos: (listIn<{ photoPath: Text }>(row.photoEvident) ?? []).map(({ photoPath }, id) => ({ id, photoPath })),
    })),
  marks: table,
  employees: table2,
  years,
});
