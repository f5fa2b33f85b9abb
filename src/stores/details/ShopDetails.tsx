import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { useEvent } from '@/core/events/hooks';
import { useColors } from '@/core/state/store';
import { storeSettings } from '@/storage/visits/storeSettings';
import { radius, space } from '@/Themes/tokens';
import type { StoreTab } from '../page/types';
import { Facts } from './Facts';
import { OverviewPicture } from './OverviewPicture';
import { ShopLocation } from './ShopLocation';
import { useOverview } from './useOverview';

/** The data of a store, with its picture or its position on a map. */
export function ShopDetails({ navigation, store }: StoreTab) {
  const { surface } = useColors();
  const shoot = useOverview(store);
  const [isMap, setMap] = useState(false);
  useEvent('GO_SHOP_MAP', () => setMap(true));
  const change = () => setMap(!isMap);
  return (
    <ScrollView contentContainerStyle={styles.tab}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.modes}
      >
        <Button title="Bản đồ" icon="map" chosen={isMap} onPress={change} style={styles.mode} />
        <Button title="Hình tổng quan" icon="image" chosen={!isMap} onPress={change} style={styles.mode} />
        {storeSettings(store).storeUpdate === 1 && (
          <Button
            title="Cập nhật thông tin"
            icon="home"
            kind="quiet"
            onPress={() => navigation.navigate('updatestore')}
            style={styles.mode}
          />
        )}
      </ScrollView>
      <View style={[styles.picture, { borderColor: surface }]}>
        {isMap ? <ShopLocation store={store} /> : <OverviewPicture imageUrl={store.imageUrl} onShoot={shoot} />}
      </View>
      <Facts store={store} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.m, paddingVertical: space.l },
  bar: { flexGrow: 0 },
  modes: { gap: space.s, paddingHorizontal: space.l },
  mode: { minHeight: 44, borderRadius: radius.round },
  picture: { height: 240, marginHorizontal: space.l, borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
});
