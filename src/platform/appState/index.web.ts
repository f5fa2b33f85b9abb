import { pressBack } from './backButton';
import type { AppStateName } from './types';

export { onBackButton } from './backButton';

export const appState = (): AppStateName => (document.visibilityState === 'visible' ? 'active' : 'background');

export function onAppState(listener: (state: AppStateName) => void) {
  const tell = () => listener(appState());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
}

window.addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') pressBack();
});
