import { useState } from 'react';
import { useWayBack } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { InformationPage } from './InformationPage';
import { ManagedStores } from './ManagedStores';
import { ofManagedStore, useInformation } from './useInformation';
import { useManagedStores } from './useManagedStores';

/** What the server wants to know of a store in the user's charge, without a visit there. */
export function TrackingStoreVelmarSO({ navigation }: ScreenProps) {
  const stores = useManagedStores();
  const [shopId, choose] = useState<number>();
  return shopId === undefined ? (
    <ManagedStores {...stores} onChoose={choose} onBack={() => navigation.goBack()} />
  ) : (
    <ManagedStore shopId={shopId} onBack={() => choose(undefined)} />
  );
}

function ManagedStore({ shopId, onBack }: { shopId: number; onBack: () => void }) {
  useWayBack(true, onBack);
  return <InformationPage form={useInformation(shopId, ofManagedStore)} onBack={onBack} />;
}
