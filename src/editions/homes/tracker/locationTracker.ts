import { openSettingPermission } from '@/core/location/permission';
import { signedIn } from '@/core/session/record';
import type { Edition } from '@/editions/config/editions';
import { appState, onAppState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { device } from '@/platform/device';
import { watchPosition } from '@/platform/location';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { DashboardAPI, type LocationFix } from '@/storage/dashboard/DashboardAPI';

export type Tracker = NonNullable<Edition['tracker']>;

const never = Number.POSITIVE_INFINITY;

/**
 * Sends the employee's position to the server, at most once an interval. The first is sent an interval after each
 * start.
 */
export function locationTracker({ interval = 10_000, when = 'in front' }: Partial<Tracker> = {}) {
  const isForAway = when === 'away';
  const watch: typeof watchPosition = isForAway ? require('@/platform/location/away').watchAway : watchPosition;
  let endWatch: (() => void) | undefined;
  let quietUntil = never;
  let isPosting = false;
  let asking: Promise<boolean> | undefined;
  let isOpen = false;
  let isWanted = false;

  const hear = async (fix: LocationFix) => {
    const now = Date.now();
    if (now <= quietUntil || isPosting) return;
    quietUntil = now + interval;
    isPosting = true;
    await post(fix).catch((error) => console.log(`position log: ${error}`));
    isPosting = false;
  };

  const startTracking = async () => {
    isWanted = true;
    // Starts at the same time share one question.
    asking ??= mayTrack().finally(() => {
      asking = undefined;
    });
    if (!(await asking) || !isWanted || !isOpen) return;
    quietUntil = Date.now() + interval;
    endWatch ??= watch(hear, { highAccuracy: true, distance: 10, interval });
  };

  const closeWatch = () => {
    endWatch?.();
    endWatch = undefined;
  };
  const stopTracking = () => {
    isWanted = false;
    quietUntil = never;
    // The watch of 'away' stays open and its positions are ignored, because a phone cannot start it in the background.
    if (!isForAway) closeWatch();
  };

  let isLeft = appState() !== 'active';
  const follow = (state: AppStateName) => {
    // The question about the location also covers the application. Its end must not count as a return, which would ask
    // again.
    if (state !== 'active' && !isLeft && asking) return;
    const returns = isLeft && state === 'active';
    isLeft = state !== 'active';
    const [starts, stops] = isForAway ? [isLeft, returns] : [returns, state === 'background'];
    if (starts) void startTracking();
    if (stops) stopTracking();
  };

  return {
    startTracking,
    stopTracking,
    /**
     * Starts and stops tracking when the user leaves the application or returns. Returns a function that ends all of
     * it.
     */
    open() {
      isOpen = true;
      const stopFollowing = onAppState(follow);
      return () => {
        isOpen = false;
        stopFollowing();
        stopTracking();
        closeWatch();
      };
    },
  };
}

async function post(fix: LocationFix) {
  if (await signedIn()) await DashboardAPI.LogUserAccess(fix);
}

/** Returns whether tracking is allowed. Only on Android, the user is told about a refusal. */
async function mayTrack(): Promise<boolean> {
  const state = await permission().catch((error) => console.log(`permission: ${error}`));
  if (state === 'granted') return true;
  if (device.os === 'android') openSettingPermission.settingLocation('Cho phép sử dụng vị trí');
  return false;
}

/**
 * Asks for permission only in the foreground, because Android leaves the application even for a question that it does
 * not show.
 */
async function permission() {
  const state = await checkPermission('location');
  return state === 'denied' && appState() === 'active' ? requestPermission('location') : state;
}
