import { today } from '@/core/format/dates';
import { checkNetwork } from '@/core/network/network';
import { keyValue } from '@/platform/keyValue';
import { getStoreList } from '@/storage/visits/dayStores';

const dues = {
  'without stores': async () => !(await getStoreList('', today())).length && checkNetwork(),
  /** Another day, not a later one: the clock may have been ahead. */
  'once a day': async () => (await keyValue.get('LOOP_AUTO_DOWNLOAD')) !== String(today()) && checkNetwork(),
  /** Somebody who has never had a sync gets it by other ways. */
  'on another day': async () => {
    const last = await keyValue.get('LastSyncData');
    return !!last && last !== String(today());
  },
};

export type Due = keyof typeof dues;

/** Whether the phone's data has to be brought up to date now. */
export const isDue = (due: Due) => dues[due]();
