import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { Labelled } from '@/inputs/Labelled';
import { useDraft } from '@/storage/drafts/useDraft';
import { useSending } from '@/storage/send/underway';
import { radius } from '@/Themes/tokens';
import { OverviewPicture } from '../details/OverviewPicture';
import { type NewStoreItem, newStore } from './record';
import { StoreForm } from './StoreForm';
import { type NewStorePlan, useNewStore } from './useNewStore';

const codePrefix = (settings: unknown) => String(recordIn(settings)?.codeCreate || 'SM.');

/** The screen with the form for a new store. */
export function CreateItem({ navigation }: ScreenProps) {
  const [isUnderway, run] = useSending('newStore');
  const { reportItem } = useAppState((state) => state.kpiinfo);
  const draft = useDraft<NewStoreItem>('NEWSTORE', { first: () => newStore(codePrefix(reportItem)) });
  const { value: entered } = draft;
  return (
    entered && <NewStore navigation={navigation} draft={draft} entered={entered} isUnderway={isUnderway} run={run} />
  );
}

function NewStore(plan: NewStorePlan) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Tạo mới cửa hàng';
  const form = useNewStore(plan);
  const { surface } = useColors();
  const { imageOverview } = form.store;
  return (
    <StoreForm title={title} form={form} onBack={plan.navigation.goBack}>
      <Labelled name="imageOverview" answer={imageOverview}>
        <FieldHead title="Hình tổng quan cửa hàng" icon="camera" isRequire />
        <View style={[styles.picture, { borderColor: surface }]}>
          <OverviewPicture imageUrl={imageOverview} onShoot={form.shoot} onEmpty={form.shoot} />
        </View>
      </Labelled>
    </StoreForm>
  );
}

const styles = StyleSheet.create({
  picture: { height: 230, borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
});
