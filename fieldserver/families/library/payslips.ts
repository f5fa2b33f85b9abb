import type { FieldRequest } from '../../request.ts';

export const payslipsRequests: FieldRequest[] = [];
