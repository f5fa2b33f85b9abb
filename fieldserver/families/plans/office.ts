import type { FieldRequest } from '../../request.ts';

export const officeRequests: FieldRequest[] = [];
