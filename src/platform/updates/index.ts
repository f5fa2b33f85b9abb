import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { BackHandler } from 'react-native';
import { BUNDLE_ANDROID, URLDEFAULT } from '@/editions/config';
import { device } from '../device';
import { restartBetween } from '../restarts';
import { isOlder } from './isOlder';
import type { StoreVersion, UpdateHandlers } from './types';

let restartAllowed = true;
let waiting = false;

/** Only a restart into a fetched package goes through the update service, which first ends a running check. */
export const restart = (): Promise<void> => restartBetween(() => (waiting ? Updates.reloadAsync() : reloadAppAsync()));

/**
 * Looks for a newer package, fetches it and restarts with it, as soon as that is allowed. The phone itself refuses a
 * package that is not signed for this build.
 */
export async function syncUpdate({ offered, downloading, progress }: UpdateHandlers): Promise<void> {
  if (!Updates.isEnabled) return;
  const found = await Updates.checkForUpdateAsync();
  if (!found.isAvailable) return;
  const { mandatory, description = '' } = ('metadata' in found.manifest ? found.manifest.metadata : {}) as {
    mandatory?: string;
    description?: string;
  };
  if (!(await offered({ mandatory: mandatory === 'true', description }))) return;
  downloading();
  const watch = Updates.addUpdatesStateChangeListener(({ context }) =>
    // 1 is only reported when the package is ready to start.
    progress(Math.min(context.downloadProgress, 0.99)),
  );
  try {
    waiting = (await Updates.fetchUpdateAsync()).isNew;
  } finally {
    watch.remove();
  }
  progress(1);
  if (waiting && restartAllowed) await restart();
}

/** While restarts are forbidden, a fetched package waits; it starts when they are allowed again. */
export async function allowRestart(allowed: boolean): Promise<void> {
  restartAllowed = allowed;
  if (allowed && waiting) await restart();
}

/** An iPhone lets no application close itself. */
export const exit = () => BackHandler.exitApp();

export async function storeVersion(): Promise<StoreVersion> {
  const reply = await fetch(`${URLDEFAULT}public/appver`, { headers: { 'Cache-Control': 'no-cache' } });
  const { statusId, messager } = await reply.json();
  const version = Number(statusId) === 200 ? String(messager) : '';
  return {
    needed: isOlder(device.version, version),
    version,
    storeUrl: `https://play.google.com/store/apps/details?id=${BUNDLE_ANDROID}`,
  };
}
