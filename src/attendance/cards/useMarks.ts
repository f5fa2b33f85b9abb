import { useAppState } from '@/core/state/store';
import type { WorkInfo } from '@/core/state/types';
import { usePhotos } from '@/photos/usePhotos';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { storeSettings } from '@/storage/visits/storeSettings';
import { firstFree, marksInVisit } from '../checks/step';

const marksOf = async ({ shopId, workDate }: Partial<Pick<WorkInfo, 'shopId' | 'workDate'>>) =>
  shopId === undefined || !workDate ? undefined : AttendantAPI.GetAttendant({ shopId }, workDate);

/** The marks of the current visit, as the phone has them; nothing until they are read. */
export function useMarks() {
  const store = useAppState((state) => state.shopinfo);
  const visit = useAppState((state) => state.workinfo);
  // A store that was just opened still has the visit of the one before.
  const shopId = visit.shopId === store?.shopId ? visit.shopId : undefined;
  const day = visit.workDate ?? store?.auditDate;
  const [all] = usePhotos(marksOf, { shopId, workDate: day });

  const most = marksInVisit(storeSettings(store));
  return {
    day,
    marks: all?.slice(0, most),
    /** The place of the mark that comes next; nothing when all are taken, or there is no visit. */
    next: all && shopId ? firstFree(all, most) : undefined,
  };
}
