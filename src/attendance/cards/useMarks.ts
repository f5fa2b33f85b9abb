import { useEffect, useState } from 'react';
import { useEvent } from '@/core/events/hooks';
import { useAppState } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';
import { storeSettings } from '@/storage/visits/storeSettings';
import { firstFree, marksInVisit } from '../checks/step';

/** The marks of the current visit, as the phone has them; nothing until they are read. */
export function useMarks() {
  const store = useAppState((state) => state.shopinfo);
  const visit = useAppState((state) => state.workinfo);
  // A store that was just opened still has the visit of the one before.
  const shopId = visit.shopId === store?.shopId ? visit.shopId : undefined;
  const day = visit.workDate ?? store?.auditDate;
  const [all, setAll] = useState<PhotoInfo[]>();
  const [reads, setReads] = useState(0);
  useEvent('SYNC_DATA_ATT', () => setReads((known) => known + 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each event reads again
  useEffect(() => {
    if (shopId === undefined || !day) return setAll(undefined);
    let isLatest = true;
    void AttendantAPI.GetAttendant({ shopId }, day).then((marks) => isLatest && setAll(marks));
    return () => {
      isLatest = false;
    };
  }, [shopId, day, reads]);

  const most = marksInVisit(storeSettings(store));
  return {
    day,
    marks: all?.slice(0, most),
    /** The place of the mark that comes next; nothing when all are taken, or there is no visit. */
    next: all && shopId ? firstFree(all, most) : undefined,
  };
}
