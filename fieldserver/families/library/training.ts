import type { FieldRequest } from '../../request.ts';

export const trainingRequests: FieldRequest[] = [];
