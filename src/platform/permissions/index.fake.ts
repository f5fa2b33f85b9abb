import type { Permission, PermissionState, SettingsPage } from './types';

const states = new Map<Permission, PermissionState>();
const answers = new Map<Permission, PermissionState>();

export const checkPermission = async (permission: Permission) => states.get(permission) ?? 'granted';

export async function requestPermission(permission: Permission) {
  const state = answers.get(permission) ?? states.get(permission) ?? 'granted';
  states.set(permission, state);
  return state;
}

export async function openSettings(page: SettingsPage) {
  fakePermissions.opened.push(page);
}

export const fakePermissions = {
  /** Sets the state of the permission, and the one after the user has been asked, by default the same. */
  set(permission: Permission, state: PermissionState, answer = state) {
    states.set(permission, state);
    answers.set(permission, answer);
  },
  /** The pages of the phone's settings that were opened. */
  opened: [] as SettingsPage[],
};
