import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  photoedit: () => require('./PhotoEdit').PhotoEdit,
};
