import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './types';

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE };

/** Turns the screen, however the phone is held; on a tablet that shows several applications nothing happens. */
export const turnScreen = (to: Orientation): Promise<void> =>
  lockAsync(locks[to]).catch((error) => console.log(`orientation: ${error}`));
