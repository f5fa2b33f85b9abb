/*
 * Maps two routes to functions that load their component when called.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  createstore: () => require('./CreateItem').CreateItem,
  updatestore: () => require('./UpdateStore').UpdateStore,
};
