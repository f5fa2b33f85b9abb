import { payslipsOf } from '../../data/library.ts';
import { found, get } from '../../request.ts';

export const payslipsRequests = [get('employee/listpayslip', ({ employee }) => found(payslipsOf(employee.employeeId)))];
