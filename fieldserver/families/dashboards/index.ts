/*
 * Joins the request lists of the dashboard modules into one array, so that the caller can register
 * them together without knowing the separate modules.
 */
import type { FieldRequest } from '../../request.ts';
import { homeRequests } from './home.ts';
import { managersRequests } from './managers.ts';
import { salesRequests } from './sales.ts';
import { scoresRequests } from './scores.ts';
import { statisticsRequests } from './statistics.ts';
import { weekRequests } from './week.ts';

export const dashboardRequests: FieldRequest[] = [
  ...homeRequests,
  ...managersRequests,
  ...salesRequests,
  ...scoresRequests,
  ...statisticsRequests,
  ...weekRequests,
];
