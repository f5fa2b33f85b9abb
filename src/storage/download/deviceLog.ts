import { type Endpoint, request } from '@/core/request/request';
import { device } from '@/platform/device';
import type { Position } from '@/platform/location/types';

/** What the phone tells of itself; why not, when it fails to. */
export async function getDeviceInfo() {
  try {
    return await device.facts();
  } catch (error) {
    return { msg: `Error ${(error as Error).message}` };
  }
}

/** On which phone the employee works, and where it is when that is told. */
export const accessLog = async (deviceId: string, fix: Position | null) => ({
  deviceId,
  deviceInfo: JSON.stringify(await getDeviceInfo()),
  GPSInfo: fix && JSON.stringify(fix),
  platform: device.os,
});

const log: Endpoint<object | null> = { method: 'POST', address: 'download/devicelog', failure: null };

/** Tells the server on which phone the employee works; nobody waits for it. */
export async function sendDeviceLog() {
  const deviceInfo = JSON.stringify(await getDeviceInfo());
  await request(log, { body: { deviceInfo, deviceId: await device.uniqueId(), platform: device.os } });
}
