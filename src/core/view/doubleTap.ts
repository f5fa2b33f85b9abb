/** The second half of a double tap comes within so many milliseconds. */
export const doubleTap = 400;

let removedAt = 0;

/** Takes a row off a list, and not also the next one: that has moved under the finger when it taps twice. */
export function removeOne(remove: () => unknown) {
  const isSecond = Date.now() - removedAt < doubleTap;
  removedAt = Date.now();
  if (!isSecond) return remove();
}
