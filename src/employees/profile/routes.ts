import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  Profile: () => require('./EmployeeInfo').EmployeeInfo,
  supportinfo: () => require('./support/SupportInfo').SupportInfo,
};
