import { StyleSheet, View } from 'react-native';
import { ConvertDateFromInt } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { Position } from '@/platform/location/types';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { font, space } from '@/Themes/tokens';
import type { CardWords } from './cardWords';
import { distanceTo } from './distance';

interface Props {
  store: StoreOfDay;
  words: CardWords;
  me: Position | undefined;
}

export function StoreTexts({ store, words, me }: Props) {
  const colors = useColors();
  const quiet = [styles.line, { color: colors.greylight }];
  return (
    <>
      <AppText style={styles.name}>{store.shopName}</AppText>
      <AppText style={quiet} numberOfLines={2}>
        {words.address}
        {store.address}
      </AppText>
      <View style={styles.pair}>
        <AppText style={quiet}>{words.code + (store.shopCode ?? '')}</AppText>
        <AppText style={quiet}>{ConvertDateFromInt(store.auditDate, 'YYYYMMDD', words.day)}</AppText>
      </View>
      <AppText style={[styles.distance, { color: readable(colors.danger, colors.surface) }]}>
        {/* The spaces that pad a short number would show as a gap. */}
        {words.distance(distanceTo(store, me)).replace(/ +/g, ' ')}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: space.s,
  },
  distance: { fontSize: font.small, textAlign: 'right' },
});
