// What differs between the editions' sign-ins.
import { type Check, type Checks, online } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { type LoginReply, type LoginRequest, saveTokenUserToGapp } from '@/core/session/signIn';
import type { GAppController } from '@/core/state/actions';
import type { PushToken } from './usePushToken';

export interface Attempt extends Pick<PushToken, 'heldToken' | 'requestToken'> {
  username: string;
  password: string;
}

export interface SignInWay {
  checks: Checks<Attempt>;
  /** Keeps the session and puts the employee into the shared state: the home then takes the screen's place. */
  save: (reply: LoginReply, controller: GAppController, sent: LoginRequest) => Promise<unknown>;
}

/** The server can't send messages to a phone without a token, but the work does not need them. */
const asksForToken: Check<Attempt> = async ({ heldToken, requestToken }) => {
  await requestToken();
  if (heldToken().length < 10) ToastError('Chưa lấy được mã xác thực thiết bị', 'token', 'top');
};

/** A name of blanks or zeros is none. */
const hasName: Check<Attempt> = ({ username }) =>
  Number(username) === 0 && { text: 'Bạn chưa nhập tên đăng nhập!', title: 'Tên đăng nhập', by: 'toast' };

const hasPassword: Check<Attempt> = ({ password }) =>
  !password && { text: 'Mật khẩu không được để trống!', title: 'Mật khẩu', by: 'toast' };

export const commonWay: SignInWay = {
  checks: [online('toast', 'Vui lòng kiểm tra kết nối mạng', 'No Internet'), asksForToken, hasName, hasPassword],
  save: (reply, controller) => saveTokenUserToGapp(reply, controller),
};
