import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  photosystemreport: () => require('./PhotoSystemReport').PhotoSystemReport,
};
