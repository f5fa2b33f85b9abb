/*
 * Joins the requests about trips into one list, in which the tests look up a request by its path.
 */
import type { FieldRequest } from '../../request.ts';
import { billsRequests } from './bills.ts';
import { listRequests } from './lists.ts';
import { managersRequests } from './managers.ts';
import { olderRequests } from './older.ts';
import { pointRequests } from './points.ts';

export const tripRequests: FieldRequest[] = [
  ...billsRequests,
  ...listRequests,
  ...managersRequests,
  ...olderRequests,
  ...pointRequests,
];
