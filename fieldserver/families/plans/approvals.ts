import type { FieldRequest } from '../../request.ts';

export const approvalsRequests: FieldRequest[] = [];
