import type { FieldRequest } from '../../request.ts';

export const weeksRequests: FieldRequest[] = [];
