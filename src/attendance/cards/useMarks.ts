import { useAppState } from '@/core/state/store';
import type { WorkInfo } from '@/core/state/types';
import { usePhotos } from '@/photos/usePhotos';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { storeSettings } from '@/storage/visits/storeSettings';
import { firstFree, marksInVisit } from '../checks/step';

const marksOf = async ({ shopId, workDate }: Partial<Pick<WorkInfo, 'shopId' | 'workDate'>>) =>
  shopId === undefined || !workDate ? undefined : AttendantAPI.GetAttendant({ shopId }, workDate);

/** The marks of the current visit in the database. `marks` is undefined until they are read. */
export function useMarks() {
  const store = useAppState((state) => state.shopinfo);
  const visit = useAppState((state) => state.workinfo);
  // Just after a store is opened, `workinfo` still has the visit of the store before.
  const shopId = visit.shopId === store?.shopId ? visit.shopId : undefined;
  const day = visit.workDate ?? store?.auditDate;
  const [all] = usePhotos(marksOf, { shopId, workDate: day });

  const most = marksInVisit(storeSettings(store));
  return {
    day,
    marks: all?.slice(0, most),
    /** The index of the next mark; undefined when all are taken, or there is no visit. */
    next: all && shopId ? firstFree(all, most) : undefined,
  };
}
