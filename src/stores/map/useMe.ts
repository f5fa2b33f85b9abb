import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { MapHandle } from '@/components/map';
import { plainAlert } from '@/core/overlay/dialogs';
import { usePosition } from '../list/usePosition';

/** The phone's position, and a function that moves the map there. */
export function useMe(map: RefObject<MapHandle | null>) {
  const { position, locate } = usePosition(() => undefined);
  const begin = useEffectEvent(() => void locate());
  useEffect(() => begin(), []);
  const goToMe = async () => {
    const fresh = locate();
    const me = position ?? (await Promise.race([fresh, patience()]));
    if (me) map.current?.moveTo(me);
    else plainAlert('Bạn chưa có toạ độ vui lòng bật tính năng vị trí trong phần cài đặt của máy.');
  };
  return { me: position, goToMe };
}

const patience = () => new Promise<undefined>((resolve) => setTimeout(resolve, 5000));
