import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import type { Position } from '@/platform/location/types';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { radius, shadow, space } from '@/Themes/tokens';
import { exactWords } from '../list/cardWords';
import { DoneMark } from '../list/DoneMark';
import { StorePicture } from '../list/StorePicture';
import { StoreTexts } from '../list/StoreTexts';

interface Props {
  store: StoreOfDay;
  me: Position | undefined;
  onPress: () => void;
}

/** A store as a large picture with its texts on the lower edge. */
export function PictureCard({ store, me, onPress }: Props) {
  const { width } = useWindowDimensions();
  const { surface } = useColors();
  return (
    <Press
      onPress={onPress}
      style={[styles.card, { width: width * 0.8, height: width * 0.6, backgroundColor: surface }]}
    >
      <StorePicture imageUrl={store.imageUrl} style={StyleSheet.absoluteFill} />
      <View style={styles.band}>
        <View style={[StyleSheet.absoluteFill, { backgroundColor: surface, opacity: 0.9 }]} />
        <StoreTexts store={store} words={exactWords} me={me} />
      </View>
      <DoneMark finish={store.finish} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-end', borderRadius: radius.l, overflow: 'hidden', boxShadow: shadow.card },
  band: { padding: space.m, gap: 2 },
});
