import { networkState } from '@/platform/network';

const state = () => networkState().catch(() => ({ connected: false, reachable: false }));

/** Whether the internet answers at this moment. */
export async function checkNetwork(): Promise<boolean> {
  const { connected, reachable } = await state();
  return connected && reachable;
}

/** Whether the phone is in some network, even one without internet. */
export const isNetworkConnection = async () => (await state()).connected;

/** Whether there is a page at the address. */
export async function checkUrlExists(address: string): Promise<boolean> {
  try {
    return (await fetch(address, { method: 'HEAD' })).ok;
  } catch {
    return false;
  }
}
