import type { Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  employeeresigns: () => require('./request/LeaveScreen').EmployeeResigns,
  employeematernityleave: () => require('./request/LeaveScreen').EmployeeMaternityLeave,
  confirmresigns: () => require('./approval/ConfirmsResigns').ConfirmsResigns,
};
