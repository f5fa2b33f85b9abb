/*
 * Joins the requests of the plan modules into one list, so that a new module takes effect only
 * once it is added here.
 */
import type { FieldRequest } from '../../request.ts';
import { approvalsRequests } from './approvals.ts';
import { datesRequests } from './dates.ts';
import { monthsRequests } from './months.ts';
import { officeRequests } from './office.ts';
import { scheduleRequests } from './schedule.ts';
import { weeksRequests } from './weeks.ts';

export const planRequests: FieldRequest[] = [
  ...approvalsRequests,
  ...datesRequests,
  ...monthsRequests,
  ...officeRequests,
  ...scheduleRequests,
  ...weeksRequests,
];
