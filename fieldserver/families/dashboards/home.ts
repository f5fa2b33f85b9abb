import type { FieldRequest } from '../../request.ts';

export const homeRequests: FieldRequest[] = [];
