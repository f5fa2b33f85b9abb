import type { ShopInfo } from '@/core/state/types';
import { query } from '../database';

/** The working day, from the two rows of the store list that are no stores. */
export interface WorkingInfo {
  start?: Partial<ShopInfo>;
  end?: Partial<ShopInfo>;
  isStartAction: boolean;
  isEndAction: boolean;
  /** Why the day ends without attendance. */
  note?: string | null;
  /** False: this user's day needs no start and no end. */
  isShow: boolean;
}

/** The start ("1") and the end ("Z") of the working day. */
export const GetStartStopWork = () => query<ShopInfo>("SELECT * FROM storeList WHERE shopCode IN ('1', 'Z')");

/** The server may write the moment as a text; only 0 stands for none. */
const isMarked = ({ timeIn }: Partial<ShopInfo>) => !!timeIn && Number(timeIn) !== 0;

export async function workingInfo(): Promise<WorkingInfo> {
  const rows = await GetStartStopWork();
  if (!rows.length) return { isStartAction: true, isEndAction: true, isShow: false };
  const rowOf = (code: string): Partial<ShopInfo> => rows.find(({ shopCode }) => shopCode === code) ?? {};
  const start = rowOf('1');
  const end = rowOf('Z');
  return {
    start,
    end,
    isStartAction: isMarked(start),
    isEndAction: isMarked(end),
    note: end.note || null,
    isShow: true,
  };
}
