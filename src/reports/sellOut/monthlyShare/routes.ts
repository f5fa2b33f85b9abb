import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  homeinstoreshare: () => require('./HomeInstoreShare').HomeInstoreShare,
};
