import type { NetworkState } from './types';

const state = (): NetworkState => ({ connected: navigator.onLine, reachable: navigator.onLine });

export const networkState = async () => state();

export function onNetworkChange(listener: (state: NetworkState) => void) {
  const tell = () => listener(state());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
