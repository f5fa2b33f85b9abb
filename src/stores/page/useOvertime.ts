import { useEffect, useState } from 'react';
import { MessageInfo } from '@/core/overlay/dialogs';
import type { ShopInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { GetMenu } from '@/storage/menus/menus';
import { GetPhotosList, GetTimeOT } from '@/storage/photos/photoReads';
import { visitDate } from '@/storage/visitRows/visitDate';
import { askOvertime } from './notes/askOvertime';

/**
 * Returns a function that registers overtime at the store, once a day; false if the server's menu does not offer it.
 */
export function useOvertime(store: Partial<ShopInfo>): false | (() => void) {
  const [isOffered, setOffered] = useState(false);
  useEffect(() => void GetMenu(2).then((rows) => setOffered(rows.length > 0)), []);

  const [, run] = useBusy();
  const register = async () => {
    const { shopId } = store;
    const day = visitDate(store);
    const marks = await GetPhotosList(shopId, day, 1);
    if (!marks.length) return MessageInfo('Bạn chưa check in, chưa thể đăng ký tăng ca được.');
    const known = (await GetTimeOT(shopId, day)).find(({ timeOT }) => timeOT !== null);
    if (known) return MessageInfo(`Bạn đã đăng ký tăng ca với thời gian là : ${known.timeOT}h`);
    await askOvertime(store);
  };
  return isOffered && (() => void run(register));
}
