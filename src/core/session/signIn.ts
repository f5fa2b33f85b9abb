import { URLLogin, WARNING_CONNECT_SERVER } from '@/editions/config';
import { keyValue } from '@/platform/keyValue';
import { secrets } from '@/platform/secrets';
import { CreateDb } from '@/storage/database';
import { checkNetwork, noNetwork } from '../network/network';
import { alertError, plainAlert } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';
import { textOf } from '../request/reply';
import { type Endpoint, request } from '../request/request';
import type { GAppController } from '../state/actions';
import { LOCALSECUIRY } from './biometrics';
import { type Employee, keepToken } from './record';
import { saveSettings } from './settings';

export interface LoginRequest {
  username: string;
  password: string;
  /** The phone's local time, "YYYY-MM-DD HH:mm:ss". */
  client_time: string;
  /** The push token. */
  DeviceToken: string;
  Platform: 'android' | 'ios';
  /** The phone's unique id. */
  IMEI: string;
  versionid: string;
  /** The phone's system build id; some editions leave it out. */
  AppId?: string;
}

export type LoginReply = Employee & { token: string };

/** A reply without an employee is a refusal; `failure` is set when there was no answer. */
const login: Endpoint<Partial<LoginReply> & { failure?: string }> = {
  method: 'POST',
  address: URLLogin,
  authorised: false,
  patience: 30_000,
  failure: ({ message }) => ({ failure: message }),
};

/** Signs in at the server. If that fails, the user is told why before `onFail` is called. */
export async function onLogin(body: LoginRequest, onOk: (reply: LoginReply) => void, onFail: () => void) {
  if (!(await checkNetwork())) {
    plainAlert(noNetwork);
    return onFail();
  }
  const reply = await request(login, { body });
  if (reply.employeeId && typeof reply.token === 'string') return onOk(reply as LoginReply);
  if (reply.failure) alertError(reply.failure);
  else ToastError(textOf(reply) || WARNING_CONNECT_SERVER, 'Thông báo', 'top');
  onFail();
}

/** Saves the session on the phone, the token only in the protected storage. */
export async function saveTokenUser(reply: LoginReply) {
  // First, because the application may stop in between: there must be no employee without a database.
  await CreateDb(reply.employeeId);
  await keepToken(reply.token);
  await keyValue.set('EmployeeId', String(reply.employeeId));
  await keyValue.set('Employee', JSON.stringify({ ...reply, token: null }));
  // Saves the default settings if there are none yet.
  await saveSettings({});
}

/**
 * Like `saveTokenUser`, but then also puts the employee into the shared state, so that the screens show the signed-in
 * view. Editions with a sign-in by face or finger pass the text of the request, to send it again.
 */
export async function saveTokenUserToGapp(
  reply: LoginReply,
  { SetUserInfo }: Pick<GAppController, 'SetUserInfo'>,
  requestText?: string,
) {
  await saveTokenUser(reply);
  if (requestText) await secrets.set(LOCALSECUIRY, requestText);
  await SetUserInfo(reply);
}
