import { device } from '../device';
import { inFront } from '.';

const open = new Set<object>();
let lastOpening = 0;

/** Milliseconds in which a slow phone shows its window: until then the button behind it can be pressed once more. */
const opening = 2000;

export const isSystemWindowOpen = () => open.size > 0;

/**
 * Opens a window of the system's own, such as its camera. The second half of a double tap does nothing and gets no
 * answer: an iPhone that is asked again meanwhile may never answer at all.
 */
export async function openSystemWindow<Result>(show: () => Promise<Result>): Promise<Result | null> {
  if (open.size && Date.now() - lastOpening < opening) return null;
  // Whoever can ask an iPhone for another window sees none: it has forgotten the one before.
  if (device.os === 'ios') open.clear();
  const window = {};
  open.add(window);
  lastOpening = Date.now();
  return inFront(show()).finally(() => open.delete(window));
}
