import { fakeNetwork } from '@/platform/network/index.fake';
import { checkNetwork, isNetworkConnection } from './network';

test.each([
  [{ connected: true, reachable: true }, true, true],
  [{ connected: true, reachable: false }, false, true],
  [{ connected: false }, false, false],
])('%j: internet %s, network %s', async (state, internet, network) => {
  fakeNetwork.set(state);
  expect([await checkNetwork(), await isNetworkConnection()]).toEqual([internet, network]);
});
