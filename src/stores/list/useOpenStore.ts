import { dayjs } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { keyValue } from '@/platform/keyValue';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';

/** Returns the function with which every list opens a store: it becomes the current store, and its page is shown. */
export function useOpenStore(navigation: Navigation) {
  const dispatch = useAppDispatch();
  return (store: ShopInfo) => {
    void dispatch(AppCreateAction.SetShopInfo(store));
    void syncAttendance(store);
    navigation.navigate('ShopPage', { shopInfo: store });
  };
}

/**
 * Syncs the attendance of a store if the hour of the last sync differs by more than one. Only the hour is saved, so it
 * may also be a later hour of yesterday.
 */
export async function syncAttendance({ shopId, auditDate: workDate }: Pick<ShopInfo, 'shopId' | 'auditDate'>) {
  const last = Number(await keyValue.get('ATTENDANT'));
  if (Math.abs(dayjs().hour() - last) > 1) await AttendantAPI.SyncFromServer({ shopId, workDate });
}
