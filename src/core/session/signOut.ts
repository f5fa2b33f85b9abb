import { URLLogout } from '@/editions/config';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { secrets } from '@/platform/secrets';
import { forgetCopies } from '../files/viewer';
import { checkNetwork, noNetwork } from '../network/network';
import { alertConfirm, alertError, alertWarning } from '../overlay/dialogs';
import { type ApiReply, statusOf } from '../request/reply';
import { type Endpoint, jsonReply, send } from '../request/request';
import { AppCreateAction, type GAppController } from '../state/actions';
import type { AppDispatch } from '../state/store';
import { LOCALSECUIRY } from './biometrics';
import { GetEmployeeInfo, TOKEN_KEY } from './record';

const logout: Endpoint<ApiReply | undefined> = {
  method: 'POST',
  address: URLLogout,
  patience: 30_000,
  failure: undefined,
};

/** Signs out at the server. Returns false when the phone is offline, undefined when the request failed. */
export async function onLogout(deviceId: string): Promise<ApiReply | false | undefined> {
  if (!(await checkNetwork())) {
    alertWarning(noNetwork);
    return false;
  }
  const { employeeId, accountId } = await GetEmployeeInfo();
  return send(logout, { headers: { DeviceId: deviceId, userId: employeeId, accountId } }, async (response) =>
    response.status === 401 ? { statusId: 401 } : jsonReply(response),
  );
}

/** Deletes the session from the phone. The employee's database and photos stay. */
export async function RemoveUser() {
  await Promise.all([
    secrets.remove(TOKEN_KEY),
    secrets.remove(LOCALSECUIRY),
    keyValue.clear(),
    forgetCopies().catch((error) => console.log(`copies: ${error}`)),
  ]);
}

/**
 * The status codes after which the session is over: accepted, or unknown to the server, for example because its first
 * answer was lost.
 */
const over = [200, 401];

/**
 * Signs out at the server, then on the phone. If the server does not accept it, the session stays. Returns whether it
 * ended.
 */
async function signOut(forget: () => Promise<unknown>): Promise<boolean> {
  if (!over.includes(statusOf(await onLogout(await device.uniqueId())))) {
    alertError('Lỗi đăng xuất khỏi hệ thống, vui lòng kiểm tra lại mạng');
    return false;
  }
  // Show the sign-in screen last: it takes over settings that it finds on the phone, such as dark colours.
  await RemoveUser().finally(forget);
  return true;
}

/** Signs out without asking; returns whether the session ended. */
export const onSignOut = (dispatch: AppDispatch) => signOut(() => dispatch(AppCreateAction.SetUserInfo({})));

/** Asks, then signs out. */
export function Logout({ SetUserInfo }: Pick<GAppController, 'SetUserInfo'>) {
  alertConfirm('Đăng xuất', 'Bạn muốn đăng xuất tài khoản này không?', () => signOut(() => SetUserInfo({})));
}
