import type { FieldRequest } from '../../request.ts';

export const managementRequests: FieldRequest[] = [];
