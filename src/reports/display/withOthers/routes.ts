/*
 * Maps route names to the report screens, and requires their module only when a route's function
 * is called.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  displaygln: () => require('./screens').DisplayGLN,
  displayzofra: () => require('./screens').DisplayZofra,
  stockoutzofra: () => require('./screens').StockOutZofra,
  stockoutvolna: () => require('./screens').StockOutVolna,
};
