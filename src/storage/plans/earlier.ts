// How earlier screens asked for registered weeks, by the number of the week alone.
import { ask, get, tell } from '@/core/request/ask';
import { URL_REGISTERPLAN_COPY, URL_REGISTERPLAN_GETLIST, URL_REGISTERPLAN_LISTWEEK } from '@/editions/config';
import { byNumber, listOf, type PgPlanRow, type PlanWeek } from './shiftPlans';

export const REGISTERPLAN_ListWeek = () => ask(get(URL_REGISTERPLAN_LISTWEEK), {}, listOf<PlanWeek>);
/**
 * The number of the week travels in a header, not in the address. `listOf` takes the rows from a
 * bare list or from the `data` of the reply, so a server may answer in either form.
 */
export const REGISTERPLAN_GetByWeek = (WeekByYear: number) =>
  ask(get(URL_REGISTERPLAN_GETLIST), byNumber(WeekByYear), listOf<PgPlanRow>);
export const REGISTERPLAN_GetCopyPlan = (WeekByYear: number) =>
  ask(get('workingplan/list/copyplan'), byNumber(WeekByYear), listOf<PgPlanRow>);
export const REGISTERPLAN_Copy = (WeekByYear: number) => tell(get(URL_REGISTERPLAN_COPY), byNumber(WeekByYear));
