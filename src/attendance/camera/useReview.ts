import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { emit } from '@/core/events/events';
import { reasonOf } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import { readSettings } from '@/core/session/settings';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { holding, useUnsaved } from '@/core/view/unsaved';
import { useBusy } from '@/core/view/useBusy';
import type { PhotoTemplate } from '@/storage/photos/newPhoto';
import { cameraSettings } from './cameraSettings';
import { type CameraParams, modeOf } from './modes';
import { savePhoto } from './savePhoto';
import { useClose } from './useClose';

export interface ReviewParams {
  photo: PhotoTemplate;
  /** The photo is saved without a press. */
  isAutoSave?: boolean;
  /** The store of a mark, with its position. */
  shopinfo?: Partial<ShopInfo> & Pick<CameraParams, 'shopLat' | 'shopLong'>;
}

/** The review of the photo just taken, which can be saved or discarded. */
export function useReview(navigation: Navigation, { photo, isAutoSave = false, shopinfo: at }: ReviewParams) {
  const { name } = modeOf(photo);
  const store = useAppState((state) => state.shopinfo);
  const user = useAppState((state) => state.userinfo);
  const dispatch = useAppDispatch();
  const isSaved = useRef(false);
  const [isAuto, setAuto] = useState(isAutoSave);
  const [isOver, setOver] = useState(false);
  const [isExported, setExported] = useState(false);
  const [busy, run] = useBusy();
  useUnsaved(true);
  const close = useClose(navigation, () => emit('BACK_DATA', isSaved.current));

  const attempt = async () => {
    if (!(await checkNetwork())) return ToastError(noNetwork);
    isSaved.current = true;
    try {
      const onShown = (shown: Partial<ShopInfo>) => dispatch(AppCreateAction.SetShopPicture(shown));
      const outcome = await savePhoto[name]({ photo, store, user, at, isExported, onShown });
      setOver(outcome !== 'stays');
      if (outcome === 'closes') close();
    } catch (error) {
      isSaved.current = false;
      ToastError(reasonOf(error));
    }
  };
  // The review may close before the photo is saved.
  const save = () => run(() => holding(attempt())).then(() => setAuto(false));

  const open = useEffectEvent(() => {
    const closing = setTimeout(() => close(), cameraSettings(store).timeOutSave || 30_000);
    const saving = isAutoSave ? setTimeout(() => void save(), 2000) : undefined;
    if (!isAutoSave && name === 'mark') {
      void readSettings().then((settings) => setExported(settings.exportAttendant));
    }
    return () => {
      clearTimeout(closing);
      clearTimeout(saving);
    };
  });
  useEffect(() => open(), []);

  return {
    isBusy: busy || isAuto,
    /** Undefined while the user can only wait or leave. */
    save: busy || isAuto || isOver ? undefined : save,
    close: () => void close(),
    caption: isExported ? { photo, store, user } : undefined,
  };
}
