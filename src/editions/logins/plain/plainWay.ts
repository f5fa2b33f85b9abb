import { type Check, type Checks, online, type Voice } from '@/core/checks/checks';
import { mayReset } from '@/core/screens/login/mayReset';
import { type Attempt, isEntered, type SignInWay } from '@/core/screens/login/signInWay';
import { saveTokenUser } from '@/core/session/signIn';
import { device } from '@/platform/device';
import { requestPermission } from '@/platform/permissions';

/** An iPhone that shows notices has a token soon; only there it is worth another try. */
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

/** The employee gets the time to see that it has worked before the home takes the screen's place. */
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

/** Refusals that need no answer. */
export const toastWay: SignInWay = {
  ...plainWay,
  trims: ['username', 'password'],
  checks: [online('toast'), tokenOfIPhone('toast'), ...fieldChecks('toast')],
};

/** Some servers ask for the system's build id, too. */
export const withBuildId: SignInWay['request'] = ({ client_time, ...others }) => ({ ...others, client_time });
