import { dayjs } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { keyValue } from '@/platform/keyValue';
import { AttendantAPI } from '@/storage/attendance/AttendantAPI';

/** How every list opens a store: it becomes the store of the visit, and its page shows. */
export function useOpenStore(navigation: Navigation) {
  const dispatch = useAppDispatch();
  return (store: ShopInfo) => {
    void dispatch(AppCreateAction.SetShopInfo(store));
    void syncAttendance(store);
    navigation.navigate('ShopPage', { shopInfo: store });
  };
}

/** Fetches the attendance of a store when the last time is more than an hour of the clock away: it may be yesterday's. */
export async function syncAttendance({ shopId, auditDate: workDate }: Pick<ShopInfo, 'shopId' | 'auditDate'>) {
  const last = Number(await keyValue.get('ATTENDANT'));
  if (Math.abs(dayjs().hour() - last) > 1) await AttendantAPI.SyncFromServer({ shopId, workDate });
}
