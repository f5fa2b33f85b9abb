import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  ShopPage: () => require('./ShopPage').ShopPage,
};
