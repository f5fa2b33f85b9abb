import type { FieldRequest } from '../../request.ts';

export const profileRequests: FieldRequest[] = [];
