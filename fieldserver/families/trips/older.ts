import type { FieldRequest } from '../../request.ts';

export const olderRequests: FieldRequest[] = [];
