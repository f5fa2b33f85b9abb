import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaydetails: () => require('./display/DashboardDisplayDetails').DashboardDisplayDetails,
  profileshops: () => require('./ShopPageProfile').ShopPageProfile,
};
