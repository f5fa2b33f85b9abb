/** Milliseconds within which the second tap of a double tap comes. */
export const doubleTap = 400;

let removedAt = 0;

/**
 * Removes a row from a list. The second tap of a double tap is ignored, because the next row has moved under the
 * finger.
 */
export function removeOne(remove: () => unknown) {
  const isSecond = Date.now() - removedAt < doubleTap;
  removedAt = Date.now();
  if (!isSecond) return remove();
}
