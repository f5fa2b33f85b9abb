import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  trackingreport: () => require('./DisplayMain').DisplayMain,
};
