// What differs between the editions' sign-ins.
import { type Check, type Checks, online, type Voice } from '@/core/checks/checks';
import { ToastError } from '@/core/overlay/toasts';
import { type LoginReply, type LoginRequest, saveTokenUserToGapp } from '@/core/session/signIn';
import type { GAppController } from '@/core/state/actions';
import { mayReset, type ResetRequest } from './mayReset';
import type { PushToken } from './usePushToken';

export interface Credentials {
  username: string;
  password: string;
}

export interface Attempt extends Credentials, Pick<PushToken, 'heldToken' | 'requestToken'> {}

export interface SignInWay {
  /**
   * The fields that are trimmed before they are sent, not while typing, because then nobody could enter "a b". If there
   * is any, the fields for a new password are trimmed, too.
   */
  trims?: readonly (keyof Credentials)[];
  checks: Checks<Attempt>;
  /** Run before a new password is requested. */
  resetChecks: Checks<ResetRequest>;
  /** The members that the edition's server gets, in its order. */
  request: (all: Required<LoginRequest>) => LoginRequest;
  /** Saves the session and puts the employee into the shared state, so that the home replaces the sign-in screen. */
  save: (reply: LoginReply, controller: GAppController, sent: LoginRequest) => Promise<unknown>;
}

/** Only warns: without a token the server can't send messages to the phone, but the user can still work. */
export const tellsOfToken: Check<Attempt> = async ({ heldToken, requestToken }) => {
  await requestToken();
  if (heldToken().length < 10) ToastError('Chưa lấy được mã xác thực thiết bị', 'token', 'top');
};

export const isEntered =
  (field: keyof Credentials, text: string, by: Voice, title?: string): Check<Attempt> =>
  (attempt) =>
    !attempt[field] && { text, by, title };

/** A name of blanks or zeros counts as missing. */
const hasName: Check<Attempt> = ({ username }) =>
  Number(username) === 0 && { text: 'Bạn chưa nhập tên đăng nhập!', title: 'Tên đăng nhập', by: 'toast' };

export const commonWay: SignInWay = {
  checks: [
    online('toast', 'Vui lòng kiểm tra kết nối mạng', 'No Internet'),
    tellsOfToken,
    hasName,
    isEntered('password', 'Mật khẩu không được để trống!', 'toast', 'Mật khẩu'),
  ],
  resetChecks: [mayReset('toast'), online('toast')],
  request: (all) => all,
  save: (reply, controller) => saveTokenUserToGapp(reply, controller),
};
