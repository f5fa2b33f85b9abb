import { needing, type Routes } from '@/core/navigation/navigation';

export const routes: Routes = {
  employeemanager: () => require('./lists/EmployeeManager').EmployeeManager,
  employeegroups: () => require('./lists/HomeManager').HomeManager,
  employeedetails: needing('employee', () => require('./details/ProfileDetail').ProfileDetail),
  viewstore: needing('dataStore', () => require('./stores/ViewStore').ViewStore),
  editprofileemployee: needing('employee', () => require('./edit/screens').EditProfileEmployee),
  employeeedit: needing('employee', () => require('./edit/screens').EmployeeEdit),
};
