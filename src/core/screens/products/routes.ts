import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  Product: () => require('./ProductList').ProductList,
};
