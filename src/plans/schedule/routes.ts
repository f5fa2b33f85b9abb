import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  weeklyplan: () => require('./week/WeekLyPlan').WeekLyPlan,
  confirmplanweekly: () => require('./confirmation/ConfirmPlanWeekly').ConfirmPlanWeekly,
};
