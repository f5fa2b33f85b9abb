import { useState } from 'react';
import { mayDrop, useWayBack } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { InformationPage } from './InformationPage';
import { ManagedStores } from './ManagedStores';
import { ofManagedStore, useInformation } from './useInformation';
import { useManagedStores } from './useManagedStores';

/** The server's form about a store in the user's charge. It needs no visit. */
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
  const form = useInformation(shopId, ofManagedStore);
  const leave = async () => {
    if (!form.isChanged || (await mayDrop())) onBack();
  };
  useWayBack(true, leave);
  return <InformationPage form={form} onBack={() => void leave()} />;
}
