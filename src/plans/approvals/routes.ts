import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  confirmplansr: () => require('./decisions/screens').ConfirmPlanSR,
  confirmplansrshift: () => require('./decisions/screens').ConfirmPlanSRShift,
  confirmplansrweek: () => require('./decisions/screens').ConfirmPlanSRWeek,
  confirmplanleavebalance: () => require('./decisions/screens').ConfirmPlanLeaveBalance,
  confirmplanpg: () => require('./decisions/screens').ConfirmPlanPG,
  confirmplanpgweek: () => require('./decisions/screens').ConfirmPlanPGWeek,
  managerplan: () => require('./week/ManagerPlan').ManagerPlan,
  historyconfirm: () => require('./history/HistoryConfirm').HistoryConfirm,
};
