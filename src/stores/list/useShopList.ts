import { useEffect, useEffectEvent, useRef } from 'react';
import { useEvent, useFocus } from '@/core/events/hooks';
import { CheckLocation } from '@/core/location/permission';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { downloadAll } from '@/storage/download/masterData';
import { offerStop } from '../workingDay/StopSheet';
import { SHOP_RELOAD_EVENT, useDay } from './useDay';
import { usePosition } from './usePosition';

/** Today's stores, their working day, and the phone's position. */
export function useShopList() {
  const dispatch = useAppDispatch();
  const { info, stores, load } = useDay();
  const { position, locate, follow } = usePosition();
  const reason = useRef('');

  /** There is no current store while the list is in front. */
  const begin = () => {
    void dispatch(AppCreateAction.SetShopInfo(null));
    void load();
  };
  useFocus(() => {
    begin();
    follow();
  });
  // Don't clear the current store here: a visit may be open above the list.
  useEvent(SHOP_RELOAD_EVENT, (isComplete) => {
    void load();
    if (isComplete) ToastSuccess('Đồng bộ cửa hàng thành công');
  });
  useEvent('RELOAD_WORKING_STATUS', () => void load());
  const start = useEffectEvent(() => void CheckLocation(locate));
  useEffect(() => {
    start();
    return () => void dispatch(AppCreateAction.SetReport({}));
  }, [dispatch]);

  const [isDownloading, download] = useBusy();
  /** Fetches the stores from the server. */
  const refresh = () =>
    download(async () => {
      await downloadAll((message, succeeded) => (succeeded ? ToastSuccess : ToastError)(message, 'Thông báo', 'top'));
      await load();
    });

  const [isOpening, open] = useBusy();
  /** Shows the start of the working day, and lets the user end it. */
  const showDay = () =>
    open(async () => {
      const here = !isDownloading && (await locate());
      if (here && info) void offerStop({ info, position: here, locate, reason });
    });
  return { stores, day: info && { info, position, locate, reason }, refresh, showDay, isOpening };
}
