import type { FieldRequest } from '../../request.ts';
import { leaveRequests } from './leave.ts';
import { managementRequests } from './management.ts';
import { profileRequests } from './profile.ts';

export const employeeRecordRequests: FieldRequest[] = [...leaveRequests, ...managementRequests, ...profileRequests];
