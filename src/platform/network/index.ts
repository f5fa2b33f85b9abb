import { addNetworkStateListener, getNetworkStateAsync, type NetworkState as PhoneState } from 'expo-network';
import type { NetworkState } from './types';

const read = ({ isConnected = false, isInternetReachable = false }: PhoneState): NetworkState => ({
  connected: isConnected,
  reachable: isInternetReachable,
});

export const networkState = async () => read(await getNetworkStateAsync());

export function onNetworkChange(listener: (state: NetworkState) => void) {
  const subscription = addNetworkStateListener((state) => listener(read(state)));
  return () => subscription.remove();
}
