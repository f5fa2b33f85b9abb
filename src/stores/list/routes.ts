import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  ShopList: () => require('./ShopList').ShopList,
  ScreenShops: () => require('./ScreenShops').ScreenShops,
};
