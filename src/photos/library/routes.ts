import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  photolibrary: () => require('./PhotoList').PhotoList,
  gallary: () => require('./PhotoList').PhotoList,
};
