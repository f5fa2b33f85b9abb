import { removeDuplicate } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import { configTexts } from '@/photos/report/configTexts';
import type { ReportFilter } from '@/storage/rawReports/loaders';

/** A group that an issue can belong to. */
export interface IssueGroupOption {
  GroupIssueId: number;
  ItemName?: string | null;
  /** The questions of the group, as a JSON text. */
  FilterList?: string | null;
}

export interface IssueStatusOption {
  IssueStatus: number;
  ItemName?: string | null;
  ColorCode?: string | null;
}

export interface IssueProductOption {
  Id: number;
  ProductName?: string | null;
  ProductCode?: string | null;
  Category?: string | null;
  CategoryId?: number | null;
}

/** JSON texts. */
export type IssueSheetConfig = Partial<Record<'groupIssue' | 'statusIssue' | 'dataProduct', string | null>>;

/** The choices in the sheet of an issue. Undefined if the request fails. */
export async function loadChoices(report: ReportFilter) {
  const config = await configTexts<IssueSheetConfig>(report);
  return (
    config && {
      groups: removeDuplicate(listIn<IssueGroupOption>(config.groupIssue) ?? [], 'GroupIssueId'),
      states: removeDuplicate(listIn<IssueStatusOption>(config.statusIssue) ?? [], 'IssueStatus'),
      products: listIn<IssueProductOption>(config.dataProduct) ?? [],
    }
  );
}
