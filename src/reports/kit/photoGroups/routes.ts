/*
 * Maps route names to screens, each module being required on demand.
 */
import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  photogroup: () => require('./PhotoItems').PhotoItems,
  photobylist: () => require('./PhotoByList').PhotoByList,
};
