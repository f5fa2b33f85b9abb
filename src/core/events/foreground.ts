import { appState, onAppState } from '@/platform/appState';

/**
 * Calls the listener at each return to the foreground, with the time when the application was left. Returns a function
 * that stops listening.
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
