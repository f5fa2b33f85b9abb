import type { FieldRequest } from '../../request.ts';

export const statisticsRequests: FieldRequest[] = [];
