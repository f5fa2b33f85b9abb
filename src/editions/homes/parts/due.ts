import { today } from '@/core/format/dates';
import { checkNetwork } from '@/core/network/network';
import { keyValue } from '@/platform/keyValue';
import type { HomeSync } from '@/storage/download/homeSync';
import { getStoreList } from '@/storage/visits/dayStores';

type DayKey = NonNullable<HomeSync['dayKey']>;

const dues = {
  'without stores': async () => !(await getStoreList('', today())).length && checkNetwork(),
  /** Compares with another day, not with a later one, because the clock may have been ahead. */
  'once a day': async (dayKey: DayKey) => (await keyValue.get(dayKey)) !== String(today()) && checkNetwork(),
  /** The first sync is started in other ways. */
  'on another day': async (dayKey: DayKey) => {
    const last = await keyValue.get(dayKey);
    return !!last && last !== String(today());
  },
};

export type Due = keyof typeof dues;

/** Whether the phone's data has to be brought up to date now. `dayKey` is that of the sync. */
export const isDue = (due: Due, dayKey: DayKey = 'LastSyncData') => dues[due](dayKey);
