import type { ViewInstance } from 'react-native';

/** A browser's camera is ready a moment before its video runs, and a shot until then is black. */
export const hasPicture = (view: ViewInstance | null): boolean =>
  !!(view as unknown as HTMLElement | null)?.querySelector('video')?.currentTime;
