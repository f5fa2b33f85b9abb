import type { FieldRequest } from '../../request.ts';

export const leaveRequests: FieldRequest[] = [];
