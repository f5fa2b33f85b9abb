import { TODAY } from '@/core/format/dates';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { pushToken } from '@/platform/push';
import type { ApiReply } from '../request/reply';
import { isAccepted } from '../request/reply';
import { type Endpoint, request } from '../request/request';
import { oneAtATime } from './oneAtATime';

interface DeviceToken {
  deviceToken: string;
  deviceId: string;
  /** 1 on Android, 2 on iOS. */
  deviceType: 1 | 2;
}

const checkToken: Endpoint<ApiReply | null> = {
  method: 'POST',
  address: 'employee/checktoken',
  twice: true,
  failure: null,
};

export const UpdateTokenToServer = (token: DeviceToken) => request(checkToken, { body: token });

/** Once a day, sends the push token to the server if it has changed or the server does not have it yet. */
export const checkTokenChange = oneAtATime(async function checkTokenChange() {
  const day = String(TODAY);
  // Compare with `===`, because a later day was stored if the clock was ahead.
  if ((await keyValue.get('LOOP_CHECK_TOKEN')) === day) return;
  if (await checkAndUpdateToken()) await keyValue.set('LOOP_CHECK_TOKEN', day);
});

/** Returns false when the server could not be asked, so that it is asked again soon. */
async function checkAndUpdateToken(): Promise<boolean> {
  const deviceToken = await pushToken();
  if (deviceToken === (await keyValue.get('fcmToken'))) return true;
  const deviceType = device.os === 'android' ? 1 : 2;
  const reply = await UpdateTokenToServer({ deviceToken, deviceId: await device.uniqueId(), deviceType });
  if (isAccepted(checkToken, reply)) await keyValue.set('fcmToken', deviceToken);
  return reply !== null;
}
