import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaybytarget: () => require('./DisplayByTarget').DisplayByTarget,
};
