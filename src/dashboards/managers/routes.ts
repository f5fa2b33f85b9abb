/*
 * Maps route names to functions that require a screen's module only when called, so importing this
 * table loads no screen.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  dashboardsummaryssub: () => require('./movement/DashboardSummarySSub').DashboardSummarySSub,
  dashboardtarget: () => require('./targets/DashboardTarget').DashboardTarget,
  homeoverview: () => require('./overview/HomeOverview').HomeOverview,
  sellindetails: () => require('./sellIn/DashboardSellInDetails').DashboardSellInDetails,
};
