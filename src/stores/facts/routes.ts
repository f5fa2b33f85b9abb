import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  uploadshopinfo: () => require('./ShopInfoEdit').ShopInfoEdit,
};
