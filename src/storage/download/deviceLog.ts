import { type Endpoint, request } from '@/core/request/request';
import { device } from '@/platform/device';
import type { Position } from '@/platform/location/types';

/** Returns what is known about the phone, or the error message if reading it fails. */
export async function getDeviceInfo() {
  try {
    return await device.facts();
  } catch (error) {
    return { msg: `Error ${(error as Error).message}` };
  }
}

/** The employee's phone, with its position if that is given. */
export const accessLog = async (deviceId: string, fix: Position | null) => ({
  deviceId,
  deviceInfo: JSON.stringify(await getDeviceInfo()),
  GPSInfo: fix && JSON.stringify(fix),
  platform: device.os,
});

const log: Endpoint<object | null> = { method: 'POST', address: 'download/devicelog', failure: null };

/** Reports the employee's phone to the server. */
export async function sendDeviceLog() {
  const deviceInfo = JSON.stringify(await getDeviceInfo());
  await request(log, { body: { deviceInfo, deviceId: await device.uniqueId(), platform: device.os } });
}
