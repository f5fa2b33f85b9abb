import type { FieldRequest } from '../../request.ts';

export const scoresRequests: FieldRequest[] = [];
