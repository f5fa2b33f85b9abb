import { device } from '../device';
import { inFront } from '.';

const open = new Set<object>();
let lastOpening = 0;

/**
 * Milliseconds that a slow phone needs to show a system window. Until then the button behind it can be pressed again.
 */
const opening = 2000;

export const isSystemWindowOpen = () => open.size > 0;

/**
 * Opens a system window, such as the camera. Returns null for the second half of a double tap, because an iPhone that
 * is asked for another window meanwhile may never answer.
 */
export async function openSystemWindow<Result>(show: () => Promise<Result>): Promise<Result | null> {
  if (open.size && Date.now() - lastOpening < opening) return null;
  // A user who can open another window sees none, so the iPhone has never reported the end of the earlier one.
  if (device.os === 'ios') open.clear();
  const window = {};
  open.add(window);
  lastOpening = Date.now();
  return inFront(show()).finally(() => open.delete(window));
}
