import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  reportchecksell: () => require('./ReportCheckSell').ReportCheckSell,
};
