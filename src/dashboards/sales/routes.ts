import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  chartdetail: () => require('./ChartDetail').ChartDetail,
  dashboardDetail: () => require('./monthly/screens').DashboardSellOutDetail,
  dashboardhomesellin: () => require('./monthly/screens').DashboardHomeSellin,
  glnmanager: () => require('./gln/GLNManagerHome').GLNManagerHome,
  progressreport: () => require('./progress/ProgressReport').ProgressReport,
  statisticaldisplay: () => require('./displayStatus/StatisticalDisplay').StatisticalDisplay,
};
