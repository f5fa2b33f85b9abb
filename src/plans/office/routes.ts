import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  planoffice: () => require('./calendar/PlanOffice').PlanOffice,
  confirmplanoffice: () => require('./approval/ConfirmPlanOffice').ConfirmPlanOffice,
};
