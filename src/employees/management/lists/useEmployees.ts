import { useEvent } from '@/core/events/hooks';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { GetEmployeeManager } from '@/storage/employee/Employee';

/** The employees whom the user manages. They are loaded again after each change. */
export function useEmployees() {
  const employees = useLoaded(() => GetEmployeeManager().catch(told));
  useEvent('UPDATE_LIST_PROFILE', (changed) => {
    // Otherwise a user who opens the employee again before the reload ends would send the old values back.
    employees.change((rows) =>
      rows.map((row) => (row.employeeId === changed.employeeId ? { ...row, ...changed } : row)),
    );
    void employees.reload();
  });
  return employees;
}
