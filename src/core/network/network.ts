import { networkState } from '@/platform/network';
import { type Endpoint, request } from '../request/request';

/** What the user reads wherever something needs the internet and there is none. */
export const noNetwork = 'Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.';

/** Milliseconds after a return in which a phone gives the application its network back. */
export const reconnecting = 1000;

const state = () => networkState().catch(() => ({ connected: false, reachable: false }));

const anyReply: Endpoint<object | null> = { address: 'public/time', authorised: false, patience: 5000, failure: null };

/**
 * Whether the internet answers at this moment. Android tests that with servers of its own. The Wi-Fi of a store may
 * block them, and after a time without signal Android may wait minutes until the next test. So if Android says no, the
 * field server is asked.
 */
export async function checkNetwork(): Promise<boolean> {
  const { connected, reachable } = await state();
  return connected && (reachable || !!(await request(anyReply)));
}

/** Whether the phone is in some network, even one without internet. */
export const isNetworkConnection = async () => (await state()).connected;

/** Whether there is a page at the address. */
export async function checkUrlExists(address: string): Promise<boolean> {
  try {
    // Android would try to unpack the missing content of a compressed reply, and fail.
    return (await fetch(address, { method: 'HEAD', headers: { 'Accept-Encoding': 'identity' } })).ok;
  } catch {
    return false;
  }
}
