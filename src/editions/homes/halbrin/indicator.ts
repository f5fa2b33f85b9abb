/** The width of the bar, in percent of its track. */
export function barWidth(functions: number) {
  if (functions <= 4) return 100;
  return Math.max(0, 100 - (10 * functions - (functions < 10 ? 8 : 30)));
}

/** How far the bar has moved, in points, when the strip is scrolled by `offset`. */
export function barPlace(offset: number, functions: number, width: number) {
  'worklet';
  const end = width - 10 * functions;
  if (!functions || end <= 0) return 0;
  return (Math.max(0, Math.min(offset / end, 1)) * width) / functions;
}
