/**
 * Phones keep the screens below the one in front as they are. A browser would take their size from them: lists would
 * draw all their rows, since each is then 0 high, and forget how far down they were.
 */
export function keepCoveredScreens() {
  const rule = document.createElement('style');
  rule.textContent = `[aria-hidden='true'][style*='display: none'] {
    display: flex !important;
    visibility: hidden;
  }`;
  document.head.append(rule);
}
