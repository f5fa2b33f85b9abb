import { listIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { useLoaded } from '@/core/view/useLoaded';
import { GetShopManager } from '@/storage/stores/storeRequests';
import { useAllowedPosition } from '../list/useAllowedPosition';
import type { StoreInCharge } from './storeInCharge';

/** The user is not told: indoors there may be no position, and the distances are not urgent. */
const quietly = (fault: string) => console.log(`position: ${fault}`);

/** The stores in the user's charge, as the server knows them now, and where the phone is. */
export function useStoresInCharge() {
  const { position, ask } = useAllowedPosition(quietly);
  const { data: stores, ...loading } = useLoaded(async () => {
    void ask();
    const reply = await GetShopManager();
    if (statusOf(reply) === 200) return listIn<StoreInCharge>(reply.data) ?? [];
    ToastError(textOf(reply));
  });
  return { stores, position, ...loading };
}
