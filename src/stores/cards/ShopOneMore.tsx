import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { PullDown } from '@/components/list/pullDown';
import { today } from '@/core/format/dates';
import { CheckLocation } from '@/core/location/permission';
import type { Navigation } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { getStoreList, type StoreOfDay } from '@/storage/visits/dayStores';
import { font, radius, shadow, space } from '@/Themes/tokens';
import { useOpenStore } from '../list/useOpenStore';
import { usePosition } from '../list/usePosition';
import { PictureCard } from './PictureCard';

interface Props {
  navigation: Navigation;
  /** What the home knows of today's stores; another value reads them again. */
  shops: unknown;
}

const cards = 2;

/** The first stores of the day, and the way to all of them. */
export function ShopOneMore({ navigation, shops }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppState((state) => !!state.userinfo.employeeId);
  const [stores, setStores] = useState<StoreOfDay[]>([]);
  const { position, locate } = usePosition();
  const open = useOpenStore(navigation);
  const read = async () => setStores(await getStoreList('', today()));
  const begin = useEffectEvent(() => {
    // The home may lie under a visit, whose store stays.
    if (navigation.isFocused()) void dispatch(AppCreateAction.SetShopInfo(null));
    void read();
    void CheckLocation(locate);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the home says so by it
  useEffect(() => begin(), [shops]);

  return (
    <FlatList
      horizontal
      data={isSignedIn ? stores.slice(0, cards) : []}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PictureCard store={item} me={position} onPress={() => open(item)} />}
      ListFooterComponent={
        isSignedIn && stores.length > cards ? <More onPress={() => navigation.navigate('ShopList')} /> : null
      }
      refreshControl={<PullDown refreshing={false} title="Cập nhật cửa hàng..." onRefresh={() => void read()} />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    />
  );
}

function More({ onPress }: { onPress: () => void }) {
  const { light, accent } = useColors();
  return (
    <Press onPress={onPress} style={styles.more}>
      <Icon name="arrow-right" size={20} color={accent} style={[styles.arrow, { backgroundColor: light }]} />
      <AppText style={styles.text}>Nhiều hơn</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  strip: { gap: space.m, padding: space.l },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.s, paddingHorizontal: space.l },
  arrow: { padding: space.l, borderRadius: radius.round, boxShadow: shadow.card },
  text: { fontSize: font.small, fontWeight: '600' },
});
