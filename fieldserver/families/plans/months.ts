import type { FieldRequest } from '../../request.ts';

export const monthsRequests: FieldRequest[] = [];
