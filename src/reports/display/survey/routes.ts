import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaysurvey: () => require('./DisplaySurvey').DisplaySurvey,
};
