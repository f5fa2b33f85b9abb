import type { IssueReupdateRequest } from '@/storage/issueStatus/ISSUEAPI';
import type { StatusIssueItem } from './issue';

const distinct = <Field extends keyof StatusIssueItem>(issues: readonly StatusIssueItem[], field: Field) => [
  ...new Set(issues.map((issue) => issue[field])),
];

/** Asks the employees of the issues to update them again. */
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
    ...distinct(issues, 'shopName').map((name) => `${name ?? ''}, `),
    ' Vui lòng kiểm tra lại ',
  ].join(''),
  employeeList: [...distinct(issues, 'employeeId'), 0].join(),
});
