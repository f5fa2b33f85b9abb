import type { EmployeeInfoField } from '@/storage/employee/EmployeeAPI';

export interface FieldProps {
  field: EmployeeInfoField;
}
