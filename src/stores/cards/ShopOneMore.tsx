import { FlatList, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { PullDown } from '@/components/list/pullDown';
import type { Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, shadow, space } from '@/Themes/tokens';
import { useOpenStore } from '../list/useOpenStore';
import { PictureCard } from './PictureCard';
import { useHomeStores } from './useHomeStores';

interface Props {
  navigation: Navigation;
  /** When this value changes, the stores are read again. */
  shops: unknown;
}

const cards = 2;

/** The first stores of the day, with a link to all of them. */
export function ShopOneMore({ navigation, shops }: Props) {
  const { stores, position, read } = useHomeStores(navigation, shops);
  const open = useOpenStore(navigation);

  return (
    <FlatList
      horizontal
      data={stores.slice(0, cards)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PictureCard store={item} me={position} onPress={() => open(item)} />}
      ListFooterComponent={stores.length > cards ? <More onPress={() => navigation.navigate('ShopList')} /> : undefined}
      refreshControl={<PullDown refreshing={false} title="Cập nhật cửa hàng..." onRefresh={() => void read()} />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    />
  );
}

export function More({ onPress }: { onPress: () => void }) {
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
