import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  shopmanager: () => require('./ShopManager').ShopManager,
};
