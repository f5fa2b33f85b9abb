import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  accessories: () => require('./AccessoriesReport').AccessoriesReport,
};
