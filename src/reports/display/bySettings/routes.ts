/*
 * Maps the route name to its screen, and requires the module inside the function so that it loads
 * on demand.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displayandstockjwp: () => require('./DisplayAndStockJWP').DisplayAndStockJWP,
};
