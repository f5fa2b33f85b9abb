import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { visitDate } from '../visitRows/visitDate';
import { storeSettings } from './storeSettings';

/** Whether the reports of a store are locked because its attendance of the day is complete. */
export async function checkLockReport(store: Partial<ShopInfo & WorkInfo> | null | undefined): Promise<boolean> {
  const { lockReport, numberAtt } = storeSettings(store);
  if (!store || lockReport !== 1 || !numberAtt) return false;
  const [count] = await query<{ marks: number }>(
    'SELECT COUNT(*) AS marks FROM photos WHERE reportId = 1 AND shopId = ? AND photoDate = ?',
    [store.shopId ?? null, visitDate(store)],
  );
  return !!count?.marks && count.marks % numberAtt === 0;
}
