import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { alertConfirm } from '@/core/overlay/dialogs';
import { onAppState } from '@/platform/appState';
import type { CameraSettings } from './cameraSettings';
import { Shutter } from './Shutter';

interface Props {
  cameraConfig: Pick<CameraSettings, 'isChangeTake'>;
  /** Seconds. */
  time: number;
  actionResult: () => unknown;
  busy?: boolean;
}

/** A shutter that releases itself after some seconds, so that both hands are free. */
export function CountTimeAutoTake({ cameraConfig: { isChangeTake }, time, actionResult, busy }: Props) {
  const [left, setLeft] = useState(0);
  const takesHimself = useRef(false);

  const take = () => {
    takesHimself.current = false;
    actionResult();
  };
  const second = useEffectEvent(() => {
    setLeft(left - 1);
    if (left === 1) take();
  });
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => second(), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  // An iPhone stops the camera when the user leaves the application. A picture that is requested then fails or may even
  // end the application.
  useEffect(() => onAppState((state) => state === 'background' && setLeft(0)), []);

  const press = () => {
    if (left) return;
    if (isChangeTake === 1 && takesHimself.current) return take();
    const start = () => setLeft(time);
    if (isChangeTake === 1) {
      const choose = () => {
        takesHimself.current = true;
      };
      const text = `Nếu chọn tự động máy ảnh sẽ tự động chụp sau ${time} giây hoặc bạn sẽ bấm chụp bằng nút`;
      return alertConfirm('Chấm công', text, start, choose, 'Tự động', 'Tự chụp');
    }
    const text = `Máy ảnh sẽ tự động chụp sau ${time} giây, Vui lòng đưa khuôn mặt vào máy ảnh để thực hiện chấm công`;
    alertConfirm('Chấm công', text, start, undefined, 'Đồng ý', 'Hủy');
  };

  return <Shutter onPress={press} count={left} busy={busy} />;
}
