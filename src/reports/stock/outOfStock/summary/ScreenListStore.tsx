import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { LoadingView } from '@/components/loading/LoadingView';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useColors } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space } from '@/Themes/tokens';
import { type OOSSummaryProductRow, type OOSSummaryShopRow, summaryOf } from './rows';

interface Payload {
  product: OOSSummaryProductRow;
  filter: object;
  navigation: Navigation;
}

/** With at least this many stores there is a search. */
const many = 5;

/** The stores where a product is out of stock. A press on one opens its statistics. */
function ScreenListStore({ payload: { product, filter, navigation }, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState('');
  const stores = useLoaded(() => summaryOf<OOSSummaryShopRow>('SHOP', filter));
  const count = stores.data?.length ?? 0;
  const open = async (store: OOSSummaryShopRow) => {
    close();
    await dispatch(AppCreateAction.SetShopInfo(store as Partial<ShopInfo>));
    navigation.navigate('profileshops');
  };
  return (
    <View style={[styles.sheet, { height: count < many ? height / 2 : height }]}>
      <SheetTitle>{`Model: ${product.productName ?? ''}`}</SheetTitle>
      {count >= many && (
        <SearchField
          placeholder="Tìm kiếm cửa hàng"
          value={search}
          onChange={setSearch}
          containerStyle={styles.search}
        />
      )}
      {stores.isLoading && !stores.data ? (
        <LoadingView isLoading title="Đang cập nhật dữ liệu" />
      ) : (
        <GroupedList
          rows={stores.data ?? []}
          search={search}
          searchIn={['shopName', 'shopCode', 'address']}
          refreshing={stores.isLoading}
          onRefresh={() => void stores.reload()}
          renderRow={(store) => <ItemStore item={store} onPress={() => void open(store)} />}
        />
      )}
      <Button kind="quiet" title="Trở về" onPress={() => close()} style={styles.back} />
    </View>
  );
}

function ItemStore({ item, onPress }: { item: OOSSummaryShopRow; onPress: () => void }) {
  const { greylight } = useColors();
  const line = { color: greylight, fontSize: font.small };
  return (
    <Card onPress={onPress} style={styles.card}>
      <AppText style={{ fontWeight: '700' }}>{`Cửa hàng: ${item.shopName ?? ''}`}</AppText>
      <AppText style={line}>{`Mã CH: ${item.shopCode ?? ''}`}</AppText>
      <AppText style={line}>{`ĐC: ${item.address ?? ''}`}</AppText>
      <AppText style={[styles.more, { color: greylight }]}>{'Thống kê cửa hàng -->'}</AppText>
    </Card>
  );
}

export const showStores = registerSheet('oos-store', ScreenListStore);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  search: { marginHorizontal: space.l, marginBottom: space.s },
  card: { marginHorizontal: space.l, marginBottom: space.m, gap: space.xs },
  more: { alignSelf: 'flex-end', fontSize: font.tiny, textDecorationLine: 'underline' },
  back: { marginHorizontal: space.l, marginVertical: space.s },
});
