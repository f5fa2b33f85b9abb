import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  workingplanpg: () => require('./registration/screens').WorkingPlanPG,
  workingplankwb: () => require('./registration/screens').WorkingPlanKWBPG,
  workingplanpc: () => require('./registration/screens').Zeph_WorkingPlanPC,
  workingplanrules: () => require('./registration/screens').WorkingPlanPG_Permisstion,
  workingplan: () => require('./early/WorkingPlan').WorkingPlan,
};
