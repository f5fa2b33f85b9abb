import { onBackButton, pressBack } from '@/platform/appState/backButton';
import { navigationRef } from './navigation';

/** Entries of the history that lie over the page: as many quick presses don't leave it. */
const reserve = 5;

/** Puts them back above the one that is shown, which says how many there are up to it. */
function refill(shown: unknown) {
  for (let entry = Number(shown) + 1; entry <= reserve; entry++) window.history.pushState(entry, '');
}

/** The browser's Back is the phone's: it closes what is open or goes back one screen, and stays in the application. */
export function followBrowserBack() {
  // The first handler is the last to be asked.
  onBackButton(() => {
    const isLeft = navigationRef.canGoBack();
    if (isLeft) navigationRef.goBack();
    return isLeft;
  });
  refill(window.history.state);
  window.addEventListener('popstate', ({ state }) => {
    refill(state);
    pressBack();
  });
}
