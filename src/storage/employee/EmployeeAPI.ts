import { checkNetwork } from '@/core/network/network';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { accessLog } from '../download/deviceLog';

/** Whether the account may be used on a phone. */
export interface DeviceAccess {
  /** 0: the server has not registered the phone for it. */
  access: number;
  message: string | null;
}

const failure = (statusId: number) => (error: Error) => ({ statusId, messager: `Lỗi: ${error.message}` });
const access: Endpoint<ApiReply> = { method: 'POST', address: 'employee/deviceaccess', failure: failure(404) };
const registry: Endpoint<ApiReply> = { address: 'employee/registry', patience: 30_000, failure: failure(500) };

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
