import { appState, onAppState } from '@/platform/appState';

/**
 * Tells each return to the foreground, with the moment at which the application was left. Answers how to stop
 * listening.
 */
export function onForeground(listener: (left: Date) => void) {
  let state = appState();
  let left = new Date();
  return onAppState((next) => {
    const returned = state !== 'active' && next === 'active';
    state = next;
    if (returned) listener(left);
    else left = new Date();
  });
}
