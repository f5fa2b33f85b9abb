import { useEvent } from '@/core/events/hooks';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { GetEmployeeManager } from '@/storage/employee/Employee';

/** The employees whom the user leads, as the server has them after each change. */
export function useEmployees() {
  const employees = useLoaded(() => GetEmployeeManager().catch(told));
  useEvent('UPDATE_LIST_PROFILE', (changed) => {
    // Whoever opens him again before the server answers would otherwise send back what he was.
    employees.change((rows) =>
      rows.map((row) => (row.employeeId === changed.employeeId ? { ...row, ...changed } : row)),
    );
    void employees.reload();
  });
  return employees;
}
