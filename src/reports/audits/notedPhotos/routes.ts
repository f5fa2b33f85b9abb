import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  phototag: () => require('./PhotoTag').PhotoTag,
  photoedit: () => require('./PhotoEdit').PhotoEdit,
};
