import type { FieldRequest } from '../../request.ts';

export const managersRequests: FieldRequest[] = [];
