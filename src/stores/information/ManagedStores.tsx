import { StyleSheet, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { Card } from '@/components/view/Card';
import { NoRows } from '@/components/view/NoRows';
import { Page } from '@/components/view/Page';
import { useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import { StorePicture } from '../list/StorePicture';
import type { ManagedStore, useManagedStores } from './useManagedStores';

interface Props extends ReturnType<typeof useManagedStores> {
  onChoose: (shopId: number) => void;
  onBack: () => void;
}

export function ManagedStores({ stores, search, setSearch, isLoading, hasFailed, reload, onChoose, onBack }: Props) {
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={onBack} />
      <LoadingView isLoading={isLoading} title="Đang cập nhật dữ liệu" />
      {hasFailed && <NoRows text="" isKnown={false} onRetry={reload} />}
      {!isLoading && !hasFailed && (
        <>
          <SearchField
            placeholder="Tìm kiếm sản phẩm"
            value={search}
            onChange={setSearch}
            containerStyle={styles.search}
          />
          <GroupedList
            rows={stores}
            search={search}
            footer={<View style={{ height: space.xxl }} />}
            renderRow={(store) => <StoreLine store={store} onPress={() => onChoose(store.shopId)} />}
          />
        </>
      )}
    </Page>
  );
}

function StoreLine({ store, onPress }: { store: ManagedStore; onPress: () => void }) {
  const { greylight } = useColors();
  return (
    <Card onPress={onPress} style={styles.store}>
      <StorePicture imageUrl={store.imageUrl} style={styles.picture} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{store.shopName}</AppText>
        <AppText style={[styles.line, { color: greylight }]}>{store.shopCode}</AppText>
        <AppText style={[styles.line, styles.address, { color: greylight }]}>
          {`Địa chỉ : ${store.address ?? ''}`}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: space.l, marginTop: space.m },
  store: { flexDirection: 'row', gap: space.m, marginHorizontal: space.l, marginTop: space.m },
  picture: { width: 70, height: 70, borderRadius: radius.s },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
  address: { fontStyle: 'italic' },
});
