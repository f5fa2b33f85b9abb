import { removeDuplicate } from '@/core/format/lists';
import type { IssueReupdateRequest } from '@/storage/issues/status/ISSUEAPI';
import type { StatusIssueItem } from './issue';

/** The request that asks the employees of the issues to update them again. */
export const reupdateOf = (issues: readonly StatusIssueItem[]): IssueReupdateRequest => ({
  jsonData: JSON.stringify(
    issues.map((issue) => ({
      issueId: issue.issueId,
      issueStatusUpdate: issue.issueStatus,
      jsonUpdate: JSON.stringify({ ...issue, isReupdateStatus: 1 }),
    })),
  ),
  messager: [
    'Quản lý yêu cầu cập nhật lại vấn đề của cửa hàng: ',
    ...removeDuplicate(issues, 'shopName').map(({ shopName }) => `${shopName ?? ''}, `),
    ' Vui lòng kiểm tra lại ',
  ].join(''),
  employeeList: [...removeDuplicate(issues, 'employeeId').map(({ employeeId }) => employeeId), 0].join(),
});
