import type { Routes } from '@/core/navigation/navigation';
import { routes as capacity } from './capacity/routes';
import { routes as stock } from './counts/routes';
import { routes as outOfStock } from './outOfStock/routes';
import { routes as warehouse } from './warehouses/routes';

export const routes: Routes = {
  ...capacity,
  ...stock,
  ...outOfStock,
  ...warehouse,
};
