import { type Check, online, type Voice } from '@/core/checks/checks';
import { mayReset } from '@/core/screens/login/mayReset';
import { type Attempt, isEntered, type SignInWay } from '@/core/screens/login/signInWay';
import { saveTokenUserToGapp } from '@/core/session/signIn';

/** These editions' servers refuse a phone that they can't send messages to. */
const hasToken =
  (by: Voice, title?: string): Check<Attempt> =>
  async ({ heldToken, requestToken }) => {
    if (!heldToken()) await requestToken();
    return !heldToken() && { text: 'Không thể lấy được mã thiết bị !', by, title };
  };

/** A sign-in that a face or a finger can repeat. */
export const fingerWay = (by: Voice, title?: string): SignInWay => ({
  trims: ['password'],
  checks: [
    isEntered('username', 'Bạn chưa nhập tên đăng nhập!', by, title),
    isEntered('password', 'Mật khẩu không được để trống!', by, title),
    hasToken(by, title),
  ],
  resetChecks: [mayReset('info'), online('info')],
  request: ({ AppId, ...others }) => others,
  save: (reply, controller, sent) => saveTokenUserToGapp(reply, controller, JSON.stringify(sent)),
});
