import { listeners } from '../listeners';
import type { NetworkState } from './types';

let state: NetworkState = { connected: true, reachable: true };
const changes = listeners<NetworkState>();

export const networkState = async () => state;
export const onNetworkChange = changes.add;

export const fakeNetwork = {
  /** `{ connected: false }` alone means that nothing is reachable either. */
  set(next: Partial<NetworkState>) {
    const connected = next.connected ?? state.connected;
    state = { connected, reachable: next.reachable ?? connected };
    changes.tell(state);
  },
};
