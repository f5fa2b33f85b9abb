import { pressBack } from '@/platform/appState/backButton';
import { navigationRef } from './navigation';

/**
 * The browser's Back is the phone's: it closes what is open or goes back one screen, and stays in the application. For
 * that an entry of the history lies over the page's own. It comes with a touch: browsers skip one that comes by itself.
 */
export function followBrowserBack() {
  // A frame of a phone's size loses its own history when the page around it loads anew.
  const page = window.frameElement ? window.parent : window;
  for (const touch of ['click', 'keydown']) {
    window.addEventListener(touch, () => page.history.state || page.history.pushState('over', ''), true);
  }
  page.addEventListener('popstate', ({ state }) => {
    if (state) return;
    page.history.forward();
    if (!pressBack()) navigationRef.current?.goBack();
  });
}
