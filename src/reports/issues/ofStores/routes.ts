import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  issuereport: () => require('./IssueReport').IssueReport,
  issuereporthome: () => require('./IssueReportHome').IssueReportHome,
};
