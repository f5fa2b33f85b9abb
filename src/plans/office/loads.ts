import { useRef } from 'react';
import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { type OfficeDayCell, type OfficeDayItem, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';

/** What the server has of a day. After a failure nothing is known: what was there may have changed by a request. */
export function useDay(cell: OfficeDayCell) {
  const latest = useRef<OfficeDayItem[]>(undefined);
  const { data, hasFailed, reload, ...day } = useLoaded(async () => {
    latest.current = await WorkingPlanAPI.PlanOfficeDetailByDay(cell).catch(told);
    return latest.current;
  });
  return {
    ...day,
    data: hasFailed ? undefined : data,
    /** Answers what came. */
    async reload() {
      await reload();
      return latest.current;
    },
  };
}
