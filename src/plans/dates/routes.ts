import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  plansr: () => require('./screens').PlanSR,
  plankwbsr: () => require('./screens').WorkingPlanKWBSR,
  plansrv2: () => require('./screens').WorkingPlanSR_V2,
  planasm: () => require('./screens').Zeph_WorkingPlanASM,
  planmd: () => require('./screens').Zeph_ConfirmPlanMD,
  planleader: () => require('./screens').Zeph_ConfirmPlanLeader,
};
