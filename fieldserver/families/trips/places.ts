/*
 * Holds an empty list, so it adds no requests.
 */
import type { FieldRequest } from '../../request.ts';

export const placesRequests: FieldRequest[] = [];
