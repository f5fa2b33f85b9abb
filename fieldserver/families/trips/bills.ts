import type { FieldRequest } from '../../request.ts';

export const billsRequests: FieldRequest[] = [];
