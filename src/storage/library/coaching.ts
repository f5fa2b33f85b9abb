import type { Flag } from '@/core/format/read';
import { postTwice, tell } from '@/core/request/ask';
import type { Id } from '../rawReports/rawReports';

type Text = string | null;

/** An employee of a store, with the evaluations that can be made of them. */
export interface CoachingEmployeeRow {
  EmployeeCode: string;
  EmployeeName: Text;
  /** JSON: the `CoachingGroupItem`s. */
  DataGroup: Text;
  /** JSON: the `CoachingCriterionRow`s of all evaluations. */
  DataSurvey: Text;
  /** 1: the employee's scores are sent. */
  isUploaded?: Flag;
}

/** An evaluation. */
export interface CoachingGroupItem {
  GroupName: Text;
  /** The `ParentId` of its criteria. */
  ParentId: Id;
  isSelected?: boolean | null;
}

/**
 * A criterion in which an employee is scored. It is sent back with all members that the server gave it, because only
 * those identify the employee.
 */
export interface CoachingCriterionRow {
  ParentId: Id;
  GroupName: Text;
  ItemName: Text;
  MinScore: Flag;
  MaxScore: Flag;
  /** The score, a text as it was typed. */
  ItemValue?: Flag;
  /** The first criterion of its evaluation. */
  isParent?: boolean;
}

const upload = postTwice('training/upload/fieldcoaching');

export const COACHING = {
  UploadDataByEmployee: (shopId: Id, reportId: Id, rows: readonly CoachingCriterionRow[]) =>
    tell(upload, { headers: { shopId, reportId }, body: rows }),
};
