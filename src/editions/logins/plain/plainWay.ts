import { type Check, type Checks, online, type Voice } from '@/core/checks/checks';
import { mayReset } from '@/core/screens/login/mayReset';
import { type Attempt, isEntered, type SignInWay } from '@/core/screens/login/signInWay';
import { saveTokenUser } from '@/core/session/signIn';
import { device } from '@/platform/device';
import { requestPermission } from '@/platform/permissions';

/** An iPhone that may show notifications gets its push token soon, so the user is asked to try again. */
export const tokenOfIPhone =
  (by: Voice, title?: string): Check<Attempt> =>
  async ({ heldToken, requestToken }) => {
    if (device.os !== 'ios' || heldToken() || (await requestPermission('notifications')) !== 'granted') return;
    void requestToken();
    return { text: 'Chưa lấy được token vui lòng bấm thử lại!', by, title };
  };

export const fieldChecks = (by: Voice, title?: string): Checks<Attempt> => [
  ({ username }) => username.includes(' ') && { text: 'Tên đăng nhập không được nhập khoảng trắng!', by, title },
  isEntered('username', 'Vui lòng nhập tên đăng nhập.', by, title),
  isEntered('password', 'Vui lòng nhập mật khẩu.', by, title),
];

/** Waits before the home replaces the sign-in screen, so that the employee sees that the sign-in has worked. */
export const saveAndWait =
  (milliseconds: number): SignInWay['save'] =>
  async (reply, { SetUserInfo }) => {
    await saveTokenUser(reply);
    await new Promise((later) => setTimeout(later, milliseconds));
    await SetUserInfo(reply);
  };

export const plainWay: SignInWay = {
  checks: [online('info', undefined, 'Thông báo'), tokenOfIPhone('info', 'Thông báo'), ...fieldChecks('info')],
  resetChecks: [mayReset('info'), online('info')],
  request: ({ client_time, AppId, ...others }) => ({ ...others, client_time }),
  save: saveAndWait(2000),
};

/** Like `plainWay`, but refusals are short notices, and both fields are trimmed. */
export const toastWay: SignInWay = {
  ...plainWay,
  trims: ['username', 'password'],
  checks: [online('toast'), tokenOfIPhone('toast'), ...fieldChecks('toast')],
};

/** Includes the phone's system build id (`AppId`), which some servers need. */
export const withBuildId: SignInWay['request'] = ({ client_time, ...others }) => ({ ...others, client_time });
