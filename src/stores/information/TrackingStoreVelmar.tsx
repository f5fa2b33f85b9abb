import { today } from '@/core/format/dates';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { InformationPage } from './InformationPage';
import { ofVisitedStore, useInformation } from './useInformation';

/** The server's form about the visited store. It can be sent only on the day of the visit. */
export function TrackingStoreVelmar({ navigation }: ScreenProps) {
  const shopId = useAppState((state) => state.shopinfo?.shopId) ?? 0;
  const workDate = useAppState((state) => state.workinfo.workDate);
  const form = useInformation(shopId, ofVisitedStore);
  useLeaving({ navigation, hasEntries: form.isChanged });
  return <InformationPage form={form} maySend={workDate === today()} onBack={() => navigation.goBack()} />;
}
