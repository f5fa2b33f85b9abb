import type { FieldRequest } from '../../request.ts';

export const salesRequests: FieldRequest[] = [];
