import { AppState, BackHandler } from 'react-native';
import type { AppStateName } from './types';

const read = (state?: string | null): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appState = () => read(AppState.currentState);

export function onAppState(listener: (state: AppStateName) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(read(state)));
  return () => subscription.remove();
}

/** The handler returns whether it handled the press. An iPhone has no such button. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
