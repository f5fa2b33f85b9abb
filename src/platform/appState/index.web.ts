import { pressBack } from './backButton';
import type { AppStateName } from './types';

export { onBackButton } from './backButton';

export const appState = (): AppStateName => (document.visibilityState === 'visible' ? 'active' : 'background');

export function onAppState(listener: (state: AppStateName) => void) {
  const tell = () => listener(appState());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}

window.addEventListener('keydown', ({ key, repeat }) => {
  if (key === 'Escape' && !repeat) pressBack();
});
// A drawer and a window look for the end of the press, and would take it a second time.
window.addEventListener(
  'keyup',
  (event) => {
    if (event.key === 'Escape') event.stopPropagation();
  },
  true,
);
