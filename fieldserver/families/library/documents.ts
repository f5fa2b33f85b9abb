import type { FieldRequest } from '../../request.ts';

export const documentsRequests: FieldRequest[] = [];
