// What differs between the editions' sign-ins.
import { checkNetwork } from '@/core/network/network';
import { ToastError } from '@/core/overlay/toasts';
import { type LoginReply, type LoginRequest, saveTokenUserToGapp } from '@/core/session/signIn';
import type { GAppController } from '@/core/state/actions';
import type { PushToken } from './usePushToken';

export interface Attempt extends Pick<PushToken, 'heldToken' | 'requestToken'> {
  username: string;
  password: string;
}

/** Answers whether the sign-in may go on; tells the user when it may not. */
export type Check = (attempt: Attempt) => boolean | Promise<boolean>;

export interface SignInWay {
  /** Run in this order; the first that says no ends the attempt. */
  checks: readonly Check[];
  /** Keeps the session and puts the employee into the shared state: the home then takes the screen's place. */
  save: (reply: LoginReply, controller: GAppController, sent: LoginRequest) => Promise<unknown>;
}

/** A check that shows an error toast at the top. */
const unless = (isFine: (attempt: Attempt) => boolean, message: string, title: string): Check => {
  return (attempt) => {
    if (isFine(attempt)) return true;
    ToastError(message, title, 'top');
    return false;
  };
};

const online: Check = async () => {
  if (await checkNetwork()) return true;
  ToastError('Vui lòng kiểm tra kết nối mạng', 'No Internet');
  return false;
};

/** The server can't send messages to a phone without a token, but the work does not need them. */
const asksForToken: Check = async ({ heldToken, requestToken }) => {
  await requestToken();
  if (heldToken().length < 10) ToastError('Chưa lấy được mã xác thực thiết bị', 'token', 'top');
  return true;
};

/** A name of blanks or zeros is none. */
const hasName = ({ username }: Attempt) => Number(username) !== 0;

export const commonWay: SignInWay = {
  checks: [
    online,
    asksForToken,
    unless(hasName, 'Bạn chưa nhập tên đăng nhập!', 'Tên đăng nhập'),
    unless(({ password }) => password.length > 0, 'Mật khẩu không được để trống!', 'Mật khẩu'),
  ],
  save: (reply, controller) => saveTokenUserToGapp(reply, controller),
};
