import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { DocumentGroupItem } from '@/storage/library/documents';
import { askRealTime } from '@/storage/rawReports/loaders';
import { GroupPage } from './GroupPage';

/** The documents of the current store. */
export function DocumentGroupByShop({ navigation }: ScreenProps) {
  const shopId = useAppState((state) => state.shopinfo?.shopId);
  const reportId = useAppState((state) => state.kpiinfo.id);
  const load = async () => {
    const { data, error, refusal } = await askRealTime<DocumentGroupItem>({ shopId, reportId });
    if (!data) throw new Error(error ?? refusal);
    return data;
  };
  return (
    <GroupPage
      load={load}
      onBack={navigation.goBack}
      onOpen={(_, content) => navigation.navigate('documentlist', content)}
    />
  );
}
