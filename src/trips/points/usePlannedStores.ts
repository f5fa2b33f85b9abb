import { told } from '@/core/request/told';
import { useLoaded } from '@/core/view/useLoaded';
import { WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import type { Trip } from '../model/trip';

/** The stores that are planned for the days of a trip. The trip can be planned even if they fail to load. */
export const usePlannedStores = ({ fromDate, toDate }: Trip, isWanted: boolean) =>
  useLoaded(async () => {
    if (!isWanted) return [];
    const days = { fromDate: String(fromDate), toDate: String(toDate) };
    return WorkingPlanAPI.getStoreByDate(days).catch(told);
  }, `${fromDate} ${toDate}`);
