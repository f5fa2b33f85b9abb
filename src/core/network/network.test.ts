import { fakeNetwork } from '@/platform/network/index.fake';
import { checkNetwork, isNetworkConnection } from './network';

const server = jest.fn();
beforeEach(() => {
  globalThis.fetch = server;
  jest.spyOn(console, 'log').mockReturnValue();
});

test.each([
  ['online', { connected: true, reachable: true }, '', true, true],
  ['in a Wi-Fi without internet', { connected: true, reachable: false }, '', false, true],
  ['in a Wi-Fi that wants a sign-in', { connected: true, reachable: false }, '<html>', false, true],
  ["in a Wi-Fi that blocks the phone's test", { connected: true, reachable: false }, '{"statusId":200}', true, true],
  ['offline', { connected: false }, '{"statusId":200}', false, false],
])('%s', async (_, state, reply, internet, network) => {
  fakeNetwork.set(state);
  server.mockImplementation(async () => (reply ? new Response(reply) : Promise.reject(new TypeError('fetch failed'))));
  expect([await checkNetwork(), await isNetworkConnection()]).toEqual([internet, network]);
});
