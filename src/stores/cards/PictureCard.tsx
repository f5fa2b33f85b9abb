import { StyleSheet, useWindowDimensions } from 'react-native';
import { Press } from '@/core/view/Press';
import type { Position } from '@/platform/location/types';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { radius, shadow } from '@/Themes/tokens';
import { CaptionedPicture } from '../list/CaptionedPicture';
import { exactWords } from '../list/cardWords';
import { DoneMark } from '../list/DoneMark';
import { StoreTexts } from '../list/StoreTexts';

interface Props {
  store: StoreOfDay;
  me: Position | undefined;
  onPress: () => void;
}

/** A store as a large picture with its texts. */
export function PictureCard({ store, me, onPress }: Props) {
  const { width } = useWindowDimensions();
  return (
    <Press onPress={onPress} style={styles.card}>
      <CaptionedPicture imageUrl={store.imageUrl} style={{ width: width * 0.8, height: width * 0.6 }}>
        <StoreTexts store={store} words={exactWords} me={me} />
      </CaptionedPicture>
      <DoneMark finish={store.finish} />
    </Press>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: radius.l, boxShadow: shadow.card } });
