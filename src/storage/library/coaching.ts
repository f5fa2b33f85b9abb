import type { Flag } from '@/core/format/read';
import { postTwice, tell } from '@/core/request/ask';
import type { Id } from '../rawReports/rawReports';

type Text = string | null;

/** An employee of a store, with what he can be evaluated in. */
export interface CoachingEmployeeRow {
  EmployeeCode: string;
  EmployeeName: Text;
  /** JSON: the `CoachingGroupItem`s. */
  DataGroup: Text;
  /** JSON: the `CoachingCriterionRow`s of them all. */
  DataSurvey: Text;
  /** 1: his scores are sent. */
  isUploaded?: Flag;
}

/** An evaluation. */
export interface CoachingGroupItem {
  GroupName: Text;
  /** That of its criteria. */
  ParentId: Id;
  isSelected?: boolean | null;
}

/** What an employee is scored in. It goes back with whatever else the server said of it: only that names the employee. */
export interface CoachingCriterionRow {
  ParentId: Id;
  GroupName: Text;
  ItemName: Text;
  MinScore: Flag;
  MaxScore: Flag;
  /** The score, a text as it was typed. */
  ItemValue?: Flag;
  /** The first of its evaluation. */
  isParent?: boolean;
}

const upload = postTwice('training/upload/fieldcoaching');

export const COACHING = {
  UploadDataByEmployee: (shopId: Id, reportId: Id, rows: readonly CoachingCriterionRow[]) =>
    tell(upload, { headers: { shopId, reportId }, body: rows }),
};
