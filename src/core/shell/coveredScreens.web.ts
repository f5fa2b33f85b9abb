/**
 * Keeps the size of the screens below the one in front, as phones do. In a browser they would have none, so lists would
 * render all their rows, each 0 high, and lose their scroll position.
 */
export function keepCoveredScreens() {
  const rule = document.createElement('style');
  rule.textContent = `[aria-hidden='true'][style*='display: none'] {
    display: flex !important;
    visibility: hidden;
  }`;
  document.head.append(rule);
}
