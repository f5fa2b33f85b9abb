import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/view/Card';
import type { Position } from '@/platform/location/types';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { radius, space } from '@/Themes/tokens';
import type { CardWords } from './cardWords';
import { DoneMark } from './DoneMark';
import { StorePicture } from './StorePicture';
import { StoreTexts } from './StoreTexts';

interface Props {
  store: StoreOfDay;
  words: CardWords;
  /** Where the phone is. */
  me: Position | undefined;
  onPress: () => void;
}

export function StoreCard({ store, words, me, onPress }: Props) {
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.aside}>
        <StorePicture imageUrl={store.imageUrl} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <StoreTexts store={store} words={words} me={me} />
      </View>
      <DoneMark finish={store.finish} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m, padding: space.m, marginHorizontal: space.l, marginTop: space.m },
  aside: { width: '30%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 100, maxWidth: '100%', aspectRatio: 1, borderRadius: radius.s },
  texts: { flex: 1, gap: 2 },
});
