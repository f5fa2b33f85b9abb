import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { type OfficeDayCell, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';

/** Loads the details of a day. After a failure there are none, because a request may have changed the old ones. */
export function useDay(cell: OfficeDayCell) {
  const { data, hasFailed, ...day } = useLoaded(() => WorkingPlanAPI.PlanOfficeDetailByDay(cell).catch(told));
  return { ...day, data: hasFailed ? undefined : data };
}
