import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  categorydisplayreport: () => require('./CategoryDisplayReport').CategoryDisplayReport,
};
