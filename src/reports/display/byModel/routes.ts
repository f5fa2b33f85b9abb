import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaybymodel: () => require('./DisplayByModel').DisplayByModel,
};
