import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { Labelled } from '@/reports/inputs/Labelled';
import { readDraft } from '@/storage/drafts/drafts';
import { radius } from '@/Themes/tokens';
import { OverviewPicture } from '../details/OverviewPicture';
import type { NewStoreItem } from './record';
import { StoreForm } from './StoreForm';
import { draft, useNewStore } from './useNewStore';

/** Enters a store that nobody knows yet. */
export function CreateItem({ navigation }: ScreenProps) {
  const { data: left } = useLoaded(async () => recordIn<NewStoreItem>(await readDraft(draft)) ?? {});
  return left && <NewStore navigation={navigation} left={left} />;
}

interface Props extends Pick<ScreenProps, 'navigation'> {
  left: Partial<NewStoreItem>;
}

function NewStore({ navigation, left }: Props) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN) || 'Tạo mới cửa hàng';
  const form = useNewStore(navigation, left);
  const { surface } = useColors();
  const { imageOverview } = form.store;
  return (
    <StoreForm title={title} form={form} onBack={navigation.goBack}>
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
