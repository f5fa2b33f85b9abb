import { useState } from 'react';
import { openSettingPermission } from '@/core/location/permission';
import { ToastError } from '@/core/overlay/toasts';
import { useBusy } from '@/core/view/useBusy';
import { requestPermission } from '@/platform/permissions';
import { usePosition } from './usePosition';

/** The phone's position, once the user allows it. After a refusal, the phone's settings are offered. */
export function useAllowedPosition(tell = (fault: string) => ToastError('Lỗi định vị', fault, 'top')) {
  const { position, locate, follow } = usePosition(tell);
  const [isAllowed, setAllowed] = useState(true);
  const [isAsking, run] = useBusy();
  const ask = () =>
    run(async () => {
      const granted = (await requestPermission('location')) === 'granted';
      setAllowed(granted);
      if (granted) void locate();
      else {
        openSettingPermission.settingLocation(
          'Vui lòng truy cập vào ứng dụng trong phần "Cài đặt" để mở quyền sử dụng vị trí',
        );
      }
    });
  return { position, locate, follow, isAllowed, isAsking, ask };
}
