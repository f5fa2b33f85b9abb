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
  /** YYYYMMDD; goes back as it came. */
  auditDate: Text;
  dayName: Text;
  shopId: Id;
  shopName: Text;
  shiftType: Text;
  shiftName: Text;
  reasonId: Id;

  /** How it stands; nothing when no other shift is asked for. */
  confirmStatus: Text;
  /** The colour of that. */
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

/** Of the sales staff, who also change the stores of their day. */
export interface SrConfirmRow extends ConfirmRow {
  bShopId: Id;
  /** JSON: the `SrConfirmShopEntry`s. */
  shopList: Text;
  /** 1: they are in view. */
  expandShops?: Flag;
  listShopName?: Text;
  /** The leave that is left, and that was approved. */
  phepTon?: Flag;
  phepConfirm?: Flag;
}

/** Of promoters, who prove their reasons. */
export interface PgConfirmRow extends ConfirmRow {
  /** JSON: photos, each with its `photoPath`. */
  photoEvident?: Text;
  /** 1: how much the employee asks for stands under the name. */
  isShowCount?: Flag;
  countChangeShift?: Flag;
  titleChangeShift?: Text;
  countLate?: Flag;
  titleLate?: Text;
  countEarlier?: Flag;
  titleEarlier?: Text;
}

export interface SrConfirmShopEntry {
  /** The employee's own id: the entry stands for the day, and has only a status. */
  shopId: Id;
  employeeId: Id;
  shopName: Text;
  address: Text;
  notes: Text;
  /** 1: the store is in the plan of the day. */
  status: Flag;
  /** "ADD" or "DEL" by the employee. */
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

/** Stands for the day itself: there is nothing to decide or to write about it. */
export const isDayEntry = ({ shopId, employeeId }: SrConfirmShopEntry) => shopId === employeeId;

export interface PlanMarkedDate {
  planDate: Text;
  colorPlan: Text;
}

export interface ConfirmEmployeeRow {
  employeeName: Text;
}

/** What waits for a decision, with what its JSON texts hold and what was entered here. */
export type Request = ConfirmRow &
  Partial<SrConfirmRow & PgConfirmRow> & {
    /** Its place among all that was loaded, which names it as long as it is shown. */
    place: number;
    shops: SrConfirmShopEntry[];
    photos: { id: number; photoPath: Text }[];
    /** Something was entered that the server does not have. */
    isChanged?: boolean;
    /** The server has a decision on it, or may have one: taking that back is something to send, too. */
    mayBeDecided?: boolean;
  };

export interface Requests {
  rows: Request[];
  marks: PlanMarkedDate[];
  employees: ConfirmEmployeeRow[];
  /** Those that have loaded. */
  years: number[];
}

export type Loaded = YearTables<ConfirmRow, PlanMarkedDate, ConfirmEmployeeRow>;

/** What two years have of an employee stands together. */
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
