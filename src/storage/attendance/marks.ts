import { emit } from '@/core/events/events';
import { dayjs, TODAY } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo, ShopInfo, WorkInfo } from '@/core/state/types';
import { keyValue } from '@/platform/keyValue';
import type { Statement } from '@/platform/sqlite';
import { query, Store } from '../database';
import { photoChanges } from '../photos/photoChanges';
import { photos } from '../tables';

// An attendance mark is a photo of report 1. Its `photoType` numbers the marks of the visit from 0, so even ones are
// check-ins.

/** The marks of a store on a day (YYYYMMDD). */
export const GetAttendant = ({ shopId }: Pick<ShopInfo, 'shopId'>, date: number) =>
  query<PhotoInfo>(
    'SELECT * FROM photos WHERE reportId = 1 AND shopId = ? AND photoDate = ? ORDER BY CAST(photoType AS INTEGER)',
    [shopId, date],
  );

export async function checkHaveAttendant(): Promise<boolean> {
  const marks = await query('SELECT id FROM photos WHERE reportId = 1 AND photoDate = ? LIMIT 1', [TODAY]);
  return marks.length > 0;
}

export interface StoreMarks extends Pick<ShopInfo, 'shopId' | 'shopCode' | 'shopName'> {
  /** An odd number: the store still waits for its check-out. */
  countImage: number;
}

/** How many marks the other stores of the visit's day have. */
export const countAttShopNotFinish = ({ shopId, workDate }: Pick<WorkInfo, 'shopId' | 'workDate'>) =>
  query<StoreMarks>(
    `SELECT shopId, shopCode, shopName, (
       SELECT COUNT(DISTINCT photoType) FROM photos
       WHERE reportId = 1 AND photos.shopId = storeList.shopId AND photoDate = storeList.auditDate
     ) AS countImage
     FROM storeList WHERE shopCode NOT IN ('1', 'Z') AND auditDate = ? AND shopId <> ?`,
    [workDate, shopId],
  );

/** The marks up to a day that the server has not accepted, the oldest first. */
export const checkErrorAttendant = (date: number) =>
  query<PhotoInfo & Pick<WorkInfo, 'shopName'>>(
    `SELECT photos.*, (
       SELECT shopName FROM workResults WHERE workResults.shopId = photos.shopId AND workDate = photoDate
     ) AS shopName
     FROM photos WHERE reportId = 1 AND photoDate <= ? AND dataUpload IS NOT 1 ORDER BY photoDate`,
    [date],
  );

type Mark = Partial<PhotoInfo>;

const byShop: Endpoint<ApiReply> = { address: 'attendants/byshop', failure: { statusId: 0 } };

/** Fetches the marks that the server has of a store and day (YYYYMMDD); store 0 stands for all. */
export async function SyncFromServer({ shopId, workDate }: Pick<WorkInfo, 'shopId' | 'workDate'>) {
  const reply = await request(byShop, { headers: { shopId, attendantDate: workDate } });
  await keyValue.set('ATTENDANT', dayjs().format('HH'));
  const marks = (statusOf(reply) === 200 && listIn<Mark>(reply.data)) || [];
  if (!marks.length) return;
  const database = await Store();
  await database.write(marks.flatMap(stored)).catch((error) => console.log(`attendance: ${error}`));
  photoChanges.tell();
  emit('SYNC_DATA_ATT');
}

const fromServer = ['dataUpload', 'fileUpload', 'photoTime', 'photoFullTime'] as const;
const ofMark = 'reportId = 1 AND shopId = ? AND photoDate = ? AND photoType = ?';
/** All columns but `id`: the server's ids are different. */
const columns = Object.keys(photos.columns).filter((column) => column !== 'id') as (keyof Mark)[];

/** Updates the time and the upload state of a known mark, where the server sends them. Adds an unknown mark. */
function stored({ reportId, ...said }: Mark): Statement[] {
  // Without a reportId the next download would not find the mark.
  const mark: Mark = { ...said, reportId: reportId ?? 1 };
  const values = (names: readonly (keyof Mark)[]) => names.map((name) => mark[name] ?? null);
  const key = values(['shopId', 'photoDate', 'photoType']);
  return [
    {
      sql: `UPDATE photos SET ${fromServer.map((column) => `${column} = IFNULL(?, ${column})`)} WHERE ${ofMark}`,
      params: [...values(fromServer), ...key],
    },
    {
      sql: `INSERT INTO photos (${columns}) SELECT ${columns.map(() => '?')}
        WHERE NOT EXISTS (SELECT 1 FROM photos WHERE ${ofMark})`,
      params: [...values(columns), ...key],
    },
  ];
}
