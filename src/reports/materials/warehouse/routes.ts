/*
 * Registers the stock screen, whose module is required only on demand.
 */
import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  TotalPOP: needing('kpiId', () => require('./TotalPOP').TotalPOP),
};
