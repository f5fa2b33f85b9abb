import { useEffect } from 'react';
import { reasonOf } from '@/core/format/text';
import { CheckLocation, requestPerrmission } from '@/core/location/permission';
import { checkNetwork } from '@/core/network/network';
import { MessageInfo, plainAlert } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { readSettings } from '@/core/session/settings';
import { useAppState } from '@/core/state/store';
import { device } from '@/platform/device';
import { currentPosition } from '@/platform/location';
import { MOCKED } from '../camera/usePlace';

/** Asks for the location and gallery permissions as soon as a visit is open, and warns of what would prevent a mark. */
export function useAccess() {
  const isOpen = useAppState(({ shopinfo, workinfo }) => !!shopinfo && !!workinfo.shopId);
  useEffect(() => {
    if (isOpen) prepare().catch((error) => plainAlert(reasonOf(error)));
  }, [isOpen]);
}

async function prepare() {
  if (!(await checkNetwork())) ToastError('Không có kết nối mạng, vui lòng kiểm tra lại kết nối');
  await CheckLocation(warnOfMocked);
  // Since its version 11 Android lets every application add pictures.
  const mustAsk = device.os === 'ios' || device.apiLevel < 30;
  if (!mustAsk || !(await readSettings()).exportAttendant) return;
  await requestPerrmission({ android: 'storage', ios: 'photos' }, (granted) => {
    if (!granted) plainAlert('Thông báo, Bạn đã từ chối cấp quyền truy cập bộ nhớ!!');
  });
}

async function warnOfMocked() {
  const position = await currentPosition().catch((error) => console.log(`position: ${error}`));
  if (position?.mocked) MessageInfo(MOCKED);
}
