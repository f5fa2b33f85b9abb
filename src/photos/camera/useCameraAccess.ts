import { useEffect, useEffectEvent, useState } from 'react';
import { useForeground } from '@/core/events/hooks';
import { confirm } from '@/core/overlay/dialogs';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';

/**
 * Asks for permission to use the camera when a screen opens. Returns true once it is granted, also in the phone's
 * settings.
 */
export function useCameraAccess(title: string, why: string): boolean {
  const [granted, setGranted] = useState(false);

  const ask = useEffectEvent(async () => {
    const state = await checkPermission('camera');
    if (state === 'granted' || (await requestPermission('camera')) === 'granted') return setGranted(true);
    if (await confirm(title, why, 'Đồng ý', 'Từ chối')) await openSettings('application');
  });
  useEffect(() => {
    ask().catch((error) => console.log(`camera: ${error}`));
  }, []);
  useForeground(() => void checkPermission('camera').then((state) => setGranted(state === 'granted')));

  return granted;
}
