import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import type { Position } from '@/platform/location/types';
import { font, space } from '@/Themes/tokens';
import { CaptionedPicture } from '../list/CaptionedPicture';
import { distanceTo, localDistance } from '../list/distance';
import { ButtonAction } from './ButtonAction';
import type { StoreInCharge } from './storeInCharge';
import type { useQuickActions } from './useQuickActions';

interface Props {
  store: StoreInCharge;
  /** Where the phone is. */
  me: Position | undefined;
  onAction: ReturnType<typeof useQuickActions>;
}

export function StoreInChargeCard({ store, me, onAction }: Props) {
  const { levelName, shopFormat, dealerName, supType, headCountType } = store;
  const dealer = dealerName && `Loại hình: ${dealerName}`;
  const facts = Object.entries({ levelName, shopFormat, dealer, supType, headCountType });
  return (
    <View style={styles.card}>
      <CaptionedPicture imageUrl={store.imageUrl} style={styles.picture}>
        <AppText style={styles.name}>{`Cửa hàng ${store.shopName ?? ''}`}</AppText>
        <AppText style={styles.line}>{`Địa chỉ ${store.address ?? ''}`}</AppText>
        <AppText style={styles.line}>{`Khoảng cách bạn đến cửa hàng ${localDistance(distanceTo(store, me))}`}</AppText>
        <View style={styles.facts}>
          {facts.map(
            ([name, fact]) =>
              !!fact && (
                <AppText key={name} style={styles.line}>
                  {fact}
                </AppText>
              ),
          )}
        </View>
      </CaptionedPicture>
      {/* The list reuses cards for other stores. Without the key, their buttons could still be busy. */}
      <ButtonAction key={store.shopId} itemStore={store} handlerPressButton={onAction} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: space.l, paddingTop: space.l },
  picture: { height: 250 },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.l },
});
