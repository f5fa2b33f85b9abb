import type { Flag } from '@/core/format/read';
import type { PlanTables } from '@/storage/plans/shiftPlans';
import type { Id } from '@/storage/rawReports/rawReports';

type Text = string | null;

/** The first row of a date is the day itself, the others are its stores. Each edition leaves some fields out. */
export interface SrPlanRow {
  mainIndex: number;
  planId: Id;
  shopId: Id;
  employeeId?: Id;
  auditDate: Text;
  status: Flag;
  /** "ADD" or "DEL": what is asked for a store. */
  lastStatus: Text;
  shiftType: Text;
  notes: Text;
  fullName?: Text;
  dateView?: Text;

  // Of the day.

  /** Above 0: leave can be asked for. */
  checkWP?: Flag;
  /** The leave that is left. */
  phepTon?: Text;
  shiftName?: Text;
  shiftStatus?: Text;
  colorStatusShift?: Text;
  supNote?: Text;
  /** The names of the leave and of its reason, or what is read there without one. */
  shiftChange?: Text;
  reasonName?: Text;
  /** The group of the reasons to choose from. */
  ref_Code?: Text;
  /** JSON: the leaves, the reasons, and the places of the rows that a leave locks. */
  shiftList?: Text;
  refList?: Text;
  listIndex?: Text;
  /** Who decides. */
  parentList?: Text;
  supConfirm?: Flag;
  /** 1: the leave is only to be read. */
  isLockShift?: Flag;
  /** 1: the leave can be taken back. */
  isUnPlan?: Flag;

  // Of a store.

  shopCode?: Text;
  shopName?: Text;
  address?: Text;
  /** As it is planned, whatever is asked for. */
  statusMain?: Flag;
  /** 1 approved, -1 refused, 3 waits. */
  confirmShop?: Flag;
  statusChangeShop?: Text;
  confirmPlanNote?: Text;
  /** Other than 0: it has no switch. */
  isLocked?: Flag;
  /** 1: its switch and its note are only to be read. */
  isLockStatus?: Flag;
  /** 1: a change needs a reason; the other only when the store goes. */
  checkNote?: Flag;
  checkNoteOnClose?: Flag;
  monthlyFrequency?: Text;
  actualFrequency?: Text;
  lastDate?: Text;
  /** Of the name, with the three lines above and without them. */
  colorHighlight?: Text;
  titleStoreColor?: Text;
  colorPlan?: Text;
}

/** A date with something planned. */
export interface SrPlanMark {
  planDate: Text;
  colorPlan: Text;
}

/** The first record of the third list may name the rows that a leave locks. */
export type SrPlanTables = PlanTables<SrPlanRow, SrPlanMark, { mListIndex?: Text }>;
