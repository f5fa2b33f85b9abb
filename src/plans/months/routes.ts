import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  monthlyplan: () => require('./MonthlyPlan').MonthlyPlan,
  mapplan: needing('shops', () => require('./map/MapPlan').MapPlan),
  searchshop: needing('shoplist', () => require('./map/SearchStore').SearchStore),
};
