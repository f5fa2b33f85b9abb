import { useRef, useState } from 'react';
import { today } from '@/core/format/dates';
import { getStoreList, type StoreOfDay } from '@/storage/visits/dayStores';
import { type WorkingInfo, workingInfo } from '@/storage/visits/workingDay';

/** Makes the store lists reload, mostly after a download. */
export const SHOP_RELOAD_EVENT = 'RELOADSHOP';

interface Day {
  info: WorkingInfo;
  stores: StoreOfDay[];
}

/** Today's stores and the state of the working day, read from the database. */
export function useDay() {
  const [day, setDay] = useState<Day>();
  const loads = useRef(0);
  const load = async () => {
    const turn = ++loads.current;
    const [info, stores] = await Promise.all([workingInfo(), getStoreList('', today())]);
    // Ignore the result of a read that is not the latest.
    if (turn === loads.current) setDay({ info, stores });
    return info;
  };
  return { ...day, load };
}
