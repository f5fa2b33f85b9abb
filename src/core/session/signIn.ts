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

/** Without an employee it is a refusal; `failure` is set when there was no answer. */
const login: Endpoint<Partial<LoginReply> & { failure?: string }> = {
  method: 'POST',
  address: URLLogin,
  authorised: false,
  patience: 30_000,
  failure: ({ message }) => ({ failure: message }),
};

/** Asks the server for a session. Whatever keeps it from one is told to the user here. */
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

/** Keeps the session on the phone. The token lies in the protected storage only. */
export async function saveTokenUser(reply: LoginReply) {
  // A phone that stops in between must not find an employee without a database.
  await CreateDb(reply.employeeId);
  await keepToken(reply.token);
  await keyValue.set('EmployeeId', String(reply.employeeId));
  await keyValue.set('Employee', JSON.stringify({ ...reply, token: null }));
  // The settings of somebody who had none are the default ones from here on.
  await saveSettings({});
}

/**
 * The same, and last puts the employee into the shared state, whose screens switch to the signed-in view then. Editions
 * with a sign-in by face or finger hand over the text of the request, to send it again.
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
