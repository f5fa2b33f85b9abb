import { removeDuplicate } from '@/core/format/lists';
import { listIn } from '@/core/format/read';
import { configTexts } from '@/photos/report/configTexts';
import type { ReportFilter } from '@/storage/rawReports/loaders';

/** What an issue may be about. */
export interface IssueGroupOption {
  GroupIssueId: number;
  ItemName?: string | null;
  /** JSON text of what it asks. */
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

/** What there is to choose in the sheet of an issue; nothing when the server does not tell. */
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
