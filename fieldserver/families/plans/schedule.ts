import type { FieldRequest } from '../../request.ts';

export const scheduleRequests: FieldRequest[] = [];
