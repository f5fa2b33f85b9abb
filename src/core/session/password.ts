import { URL_CHANGEPASS } from '@/editions/config';
import type { ApiReply } from '../request/reply';
import { type Endpoint, jsonReply, request, send } from '../request/request';

const reset: Endpoint<ApiReply | undefined> = {
  address: 'users/resetpass',
  authorised: false,
  patience: 30_000,
  failure: undefined,
};

/** Asks for a mail with a new password; undefined when no valid reply came. */
export const SendEmailPass = (username: string, email: string) => request(reset, { headers: { username, email } });

const change: Endpoint<ApiReply> = {
  address: URL_CHANGEPASS,
  patience: 30_000,
  failure: { statusId: 500, messager: 'lỗi kết nối' },
};

/** Unlike `request`, treats a response with HTTP status 401 and no JSON as a failure. */
export const ChangePass = (passwords: { oldpass: string; newpass: string }) =>
  send(change, { headers: passwords }, jsonReply<ApiReply>);
