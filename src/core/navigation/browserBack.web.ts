import { pressBack } from '@/platform/appState/backButton';
import { navigationRef } from './navigation';

/**
 * The browser's Back is the phone's: it closes what is open or goes back one screen, and stays in the application. For
 * that an entry of the history lies over the page's own. It comes with a touch: browsers skip one that comes by itself.
 */
export function followBrowserBack() {
  for (const touch of ['click', 'keydown']) {
    window.addEventListener(touch, () => window.history.state || window.history.pushState('over', ''), true);
  }
  window.addEventListener('popstate', ({ state }) => {
    if (state) return;
    window.history.forward();
    if (!pressBack()) navigationRef.current?.goBack();
  });
}
