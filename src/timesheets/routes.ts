import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  reporttimesheet: () => require('./own/ReportTimeSheet').ReportTimeSheet,
};
