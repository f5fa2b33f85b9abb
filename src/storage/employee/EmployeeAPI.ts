import { listIn } from '@/core/format/read';
import { checkNetwork } from '@/core/network/network';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { accessLog } from '../download/deviceLog';

/** Whether the account may be used on a phone. */
export interface DeviceAccess {
  /** 0: the server has not registered the phone for it. */
  access: number;
  message: string | null;
}

/** What the server says of the employee's own data. */
export interface ProfileCheck {
  /** 500: something is missing. */
  status: number | string;
  /** 1: he must add it now, 0: that may wait. */
  isConstraint: number;
  message: string | null;
}

const failure = (statusId: number) => (error: Error) => ({ statusId, messager: `Lỗi: ${error.message}` });
const access: Endpoint<ApiReply> = { method: 'POST', address: 'employee/deviceaccess', failure: failure(404) };
const registry: Endpoint<ApiReply> = { address: 'employee/registry', patience: 30_000, failure: failure(500) };

const profile: Endpoint<ApiReply> = { address: 'employee/checkprofile', failure: failure(500) };

type OnReply = (reply: ApiReply) => unknown;

export const EmployeeAPI = {
  /** The reply holds a `DeviceAccess`. Offline there is none. */
  async UserAccess(deviceId: string, onReply: OnReply): Promise<void> {
    if (await checkNetwork()) await onReply(await request(access, { body: await accessLog(deviceId, null) }));
  },
  /** Asks for the phone to be registered for the signed-in account. */
  async RegistryDevice(deviceId: string, onReply: OnReply): Promise<void> {
    await onReply(await request(registry, { headers: { deviceId } }));
  },
};

/** Nothing when the server has not answered. */
export async function CheckProfileEmployee(): Promise<ProfileCheck | undefined> {
  const reply = await request(profile);
  return statusOf(reply) === 200 ? listIn<ProfileCheck>(reply.data)?.[0] : undefined;
}
