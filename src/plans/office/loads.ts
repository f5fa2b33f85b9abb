import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { type OfficeDayCell, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';

/** What the server has of a day. After a failure nothing is known: what was there may have changed by a request. */
export function useDay(cell: OfficeDayCell) {
  const { data, hasFailed, ...day } = useLoaded(() => WorkingPlanAPI.PlanOfficeDetailByDay(cell).catch(told));
  return { ...day, data: hasFailed ? undefined : data };
}
