import { pressBack } from '@/platform/appState/backButton';
import { navigationRef } from './navigation';

/**
 * Makes the browser's back button work like the phone's: it closes what is open or goes back one screen, and stays in
 * the application. For that, an extra history entry is added at the first click or key press, because browsers skip
 * entries that a page adds without any action of the user.
 */
export function followBrowserBack() {
  // The phone-sized frame loses its own history when the page around it reloads.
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
