import type { Permission, PermissionState, SettingsPage } from './types';

const states = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

const ask = (name: string) => async (): Promise<PermissionState> =>
  states[(await navigator.permissions.query({ name: name as PermissionName })).state];

/** A browser asks for the permission when the camera is opened. */
async function openCamera() {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  for (const track of stream.getTracks()) track.stop();
}

const ready = async (): Promise<PermissionState> => 'granted';

const permissions: Record<Permission, { check: () => Promise<PermissionState>; request?: () => Promise<unknown> }> = {
  location: {
    check: ask('geolocation'),
    request: () => new Promise((done) => navigator.geolocation.getCurrentPosition(done, done)),
  },
  camera: { check: ask('camera'), request: openCamera },
  // The page shows messages itself, so no permission is requested. The browser shows them only if its settings allow
  // it.
  notifications: { check: ready },
  photos: { check: ready },
  storage: { check: ready },
};

export const checkPermission = (permission: Permission) => permissions[permission].check();

export async function requestPermission(permission: Permission) {
  const { check, request } = permissions[permission];
  if ((await check()) === 'denied') await request?.().catch(() => undefined);
  return check();
}

/** A page cannot open the browser's settings. */
export async function openSettings(page: SettingsPage): Promise<void> {
  throw new Error(`no settings page for ${page} in a browser`);
}
