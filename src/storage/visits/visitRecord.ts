import { dayjs } from '@/core/format/dates';
import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { uuid } from '@/platform/uuid';
import { query, seedMissing } from '../database';
import { workResults } from '../tables';
import { visitDate } from '../visitRows/visitDate';

/** A visit before the database gives it its number. */
type NewVisit = Partial<Omit<WorkInfo, 'workId'>> & Pick<WorkInfo, 'shopId' | 'workDate'>;

/** A successful visit of a store that begins now, on a day YYYYMMDD. */
export const newVisit = (store: Partial<ShopInfo> | null | undefined, workDate = visitDate(store ?? {})): NewVisit => ({
  shopId: store?.shopId ?? 0,
  shopName: store?.shopName ?? null,
  shopCode: store?.shopCode ?? null,
  address: store?.address ?? null,
  imageUrl: store?.imageUrl ?? null,
  workDate,
  workTime: Number(dayjs().format('YYYYMMDDHHmmss')),
  workStatus: 1,
  attendantCount: 2,
  guiid: uuid(),
  shopConfig: store?.config || '{}',
});

/** Returns the visit of a store and day, which is added if there is none yet. */
export async function checkAddWork(visit: NewVisit): Promise<WorkInfo | undefined> {
  await seedMissing(workResults, [visit], ['shopId', 'workDate']);
  const [stored] = await query<WorkInfo>('SELECT * FROM workResults WHERE shopId = ? AND workDate = ?', [
    visit.shopId,
    visit.workDate,
  ]);
  return stored;
}

export const updateWorkStatus = (workId: number, status: number) =>
  query('UPDATE workResults SET workStatus = ? WHERE workId = ?', [status, workId]);

/** The visits of a store, the latest first. */
export const GetWorkHistory = ({ shopId }: Pick<ShopInfo, 'shopId'>) =>
  query<WorkInfo>('SELECT * FROM workResults WHERE shopId = ? ORDER BY workDate DESC', [shopId]);
