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
  /** The names of the leave and of its reason, or a placeholder. */
  shiftChange?: Text;
  reasonName?: Text;
  /** The group of the reasons to choose from. */
  ref_Code?: Text;
  /** JSON: the leaves, the reasons, and the indexes of the rows that a leave locks. */
  shiftList?: Text;
  refList?: Text;
  listIndex?: Text;
  /** The managers who decide. */
  parentList?: Text;
  supConfirm?: Flag;
  /** 1: the leave cannot be changed. */
  isLockShift?: Flag;
  /** 1: the leave can be taken back. */
  isUnPlan?: Flag;

  // Of a store.

  shopCode?: Text;
  shopName?: Text;
  address?: Text;
  /** 1: the store is planned, whatever change was requested. */
  statusMain?: Flag;
  /** 1 approved, -1 refused, 3 waits. */
  confirmShop?: Flag;
  statusChangeShop?: Text;
  confirmPlanNote?: Text;
  /** The store has a switch only if this is 0. */
  isLocked?: Flag;
  /** 1: the switch and the note cannot be changed. */
  isLockStatus?: Flag;
  /** 1: a change needs a reason. `checkNoteOnClose` only asks for one when the store is removed. */
  checkNote?: Flag;
  checkNoteOnClose?: Flag;
  monthlyFrequency?: Text;
  actualFrequency?: Text;
  lastDate?: Text;
  /** The colours of the name: `colorHighlight` if the three lines above are shown, otherwise `titleStoreColor`. */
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
