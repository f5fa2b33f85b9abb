import { device } from '../device';
import type { StoreVersion, UpdateHandlers } from './types';

/** A page is always the newest. */
export async function syncUpdate(_handlers: UpdateHandlers): Promise<void> {}
export async function allowRestart(_allowed: boolean): Promise<void> {}
export const storeVersion = async (): Promise<StoreVersion> => ({
  needed: false,
  version: device.version,
  storeUrl: '',
});

export async function restart(): Promise<void> {
  window.location.reload();
}

/** A page cannot close itself: it starts afresh. */
export const exit = () => window.location.reload();
