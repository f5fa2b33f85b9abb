import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  issuestatus: () => require('./HomeReportStatusIssue').HomeReportStatusIssue,
  issuestatusmanager: () => require('./HomeReportStatusIssueManager').HomeReportStatusIssueManager,
};
