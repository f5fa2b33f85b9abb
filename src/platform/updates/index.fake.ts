import type { StoreVersion, UpdateHandlers } from './types';

export async function syncUpdate(handlers: UpdateHandlers) {
  fakeUpdates.handlers = handlers;
}
export async function allowRestart(allowed: boolean) {
  fakeUpdates.restartAllowed = allowed;
}
export async function restart() {
  fakeUpdates.restarts++;
}
export function exit() {
  fakeUpdates.exits++;
}
export const storeVersion = async () => fakeUpdates.store;

/** What was asked of the update service, and what it answers. */
export const fakeUpdates = {
  /** Call these to simulate a download. */
  handlers: undefined as UpdateHandlers | undefined,
  restartAllowed: true,
  restarts: 0,
  exits: 0,
  store: { needed: false, version: '1.0.0', storeUrl: '' } as StoreVersion,
};
