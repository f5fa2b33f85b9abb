import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { isVietnamTimeZone, OnTime, WRONG_TIME_ZONE } from '@/core/clock/clock';
import { useEvent } from '@/core/events/hooks';
import { reasonOf } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { MessageInfo, plainAlert } from '@/core/overlay/dialogs';
import { GetEmployeeInfo } from '@/core/session/record';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { mayUseCamera } from '@/photos/NativeCamera';
import type { CameraHandle } from '@/platform/cameraView/types';
import { cameraSettings } from './cameraSettings';
import { metresBetween, tooFar } from './distanceRule';
import { keepShot } from './keepShot';
import { lensOf, shutterOf } from './looks';
import { type CameraParams, modeOf } from './modes';
import { useClose } from './useClose';
import { usePlace } from './usePlace';
import type { ReviewParams } from './useReview';

/** What the camera screen shows, and what its buttons do. */
export function useTakePicture(navigation: Navigation, params: CameraParams) {
  const mode = modeOf(params);
  const isMark = mode.name === 'mark';
  const isScanner = Number(params.QRCode) === 1;
  const settings = cameraSettings(useAppState((state) => state.shopinfo));
  const workStatus = useAppState((state) => state.workinfo.workStatus);
  const isFocused = useIsFocused();
  const camera = useRef<CameraHandle>(null);
  const [isFlipped, setFlipped] = useState(false);
  const [wasLeft, setLeft] = useState(false);
  const [busy, run] = useBusy();
  const typeId = useTypeId();
  const close = useClose(navigation, () => params.callBackReport?.());
  const { place, rule, locate } = usePlace(params, () => close('quietly'));

  useEvent('BACK_DATA', (isSaved) => {
    if (!isSaved) return setLeft(true);
    if (mode.closes) close('quietly');
    else if (params.closeTakePhoto) close();
  });

  /** Whether a mark is refused because of the phone's position. If so, the user is told why. */
  const isRefused = () => {
    if (!place.fix) {
      plainAlert('Chưa lấy được thông số vị trí của bạn. Vui lòng cấu hình cho phép sử dụng định vị sau đó thử lại.');
      return true;
    }
    const metres = rule?.status === 2 ? metresBetween(place.fix, rule) : 0;
    if (!rule || metres <= rule.limit) return false;
    MessageInfo(tooFar(rule.limit, metres));
    // The user may come nearer before the next press.
    void locate();
    return true;
  };

  const shoot = async () => {
    if (!isVietnamTimeZone()) return MessageInfo(WRONG_TIME_ZONE);
    if (isMark && isRefused()) return;
    // Without the permission there is no camera.
    if (!camera.current) return mayUseCamera();
    const shot = await camera.current.takePicture({ quality: 0.8, shutterSound: false });
    const photo = await keepShot(shot, params, place.fix, workStatus);
    const { shopinfo, shopLat, shopLong } = params;
    const review: ReviewParams = {
      photo,
      isAutoSave: isMark && settings.isAutoSave === 1,
      shopinfo: { ...shopinfo, shopLat, shopLong },
    };
    // The user may have left meanwhile.
    const show = () => navigation.isFocused() && navigation.navigate('Review', review);
    if (isMark) await OnTime(show, () => close('quietly'));
    else show();
  };

  return {
    camera,
    lens: lensOf(settings, { mode, isScanner, typeId, isFlipped }),
    flip: settings.isFlipCamera === 1 ? () => setFlipped((known) => !known) : undefined,
    shutter: shutterOf(place, settings, params),
    settings,
    take: () => run(() => shoot().catch((error) => MessageInfo(`err: ${reasonOf(error)}`))),
    busy,
    place,
    locate,
    /** The camera reports a code again and again while it is in view, so only the first time counts. */
    readCode: isScanner && isFocused ? (data: string) => close('quietly') && params.callBack?.([{ data }]) : undefined,
    isScanner,
    /** A mark was reviewed and not saved. */
    hint: isMark && wasLeft ? 'Vui lòng đưa máy vào chính diện khuôn mặt bạn để chụp chấm công' : '',
    leave: () => close(),
  };
}

/** The kind of the signed-in employee, once it is read. */
function useTypeId() {
  const [typeId, setTypeId] = useState<number>();
  useEffect(() => void GetEmployeeInfo().then((employee) => setTypeId(employee.typeId)), []);
  return typeId;
}
