import type { FieldRequest } from '../../request.ts';

export const datesRequests: FieldRequest[] = [];
