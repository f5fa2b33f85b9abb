/*
 * Requires the promotion screen only when its route is asked for.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  promotion: () => require('./Promotion').Promotion,
};
