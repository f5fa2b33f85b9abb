import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { doneAnimation } from '@/components/animation/animations';
import { ConvertDateFromInt } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import type { Position } from '@/platform/location/types';
import type { StoreOfDay } from '@/storage/visits/dayStores';
import { distanceTo, exactDistance } from '@/stores/list/distance';
import { StorePicture } from '@/stores/list/StorePicture';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';

interface Props {
  store: StoreOfDay;
  me: Position | undefined;
  onPress: () => void;
  /** Called when the user presses the sign of a complete visit. */
  onDone: () => void;
}

/** A store as a picture with everything written on it. */
export function StoreOfToday({ store, me, onPress, onDone }: Props) {
  const { width } = useWindowDimensions();
  const { danger, green } = useColors();
  const isDone = store.finish > 0 && store.finish % 2 === 0;
  return (
    <View style={[styles.card, { minHeight: width * 0.55 }]}>
      <StorePicture imageUrl={store.imageUrl} style={StyleSheet.absoluteFill} />
      <Press onPress={onPress} style={styles.veil}>
        <View style={isDone && styles.besideMark}>
          <AppText numberOfLines={2} style={[styles.name, white]}>
            {store.title}
          </AppText>
          <AppText style={white}>{`Mã CH : ${store.shopCode ?? ''}`}</AppText>
        </View>
        <View style={styles.end}>
          <AppText numberOfLines={2} style={[styles.line, white]}>
            {store.address}
          </AppText>
          <AppText style={[styles.line, white]}>
            {ConvertDateFromInt(store.auditDate, 'YYYYMMDD', 'dddd D MMMM')}
          </AppText>
          <AppText style={[styles.line, styles.distance, { color: readable(danger, '#333333') }]}>
            {exactDistance(distanceTo(store, me)).replace(/ +/g, ' ')}
          </AppText>
        </View>
      </Press>
      {isDone && (
        <Press onPress={onDone} style={styles.done}>
          <AppText style={white}>Hoàn thành</AppText>
          <Animation source={doneAnimation} loop={false} color={green} style={styles.mark} />
        </Press>
      )}
    </View>
  );
}

/** The veil is dark in the light theme, too. */
const white = { color: '#fff' };

const styles = StyleSheet.create({
  card: { borderRadius: radius.l, overflow: 'hidden', boxShadow: shadow.card },
  veil: { flex: 1, justifyContent: 'space-between', gap: space.m, padding: space.l, backgroundColor: '#00000099' },
  besideMark: { marginRight: 130 },
  name: { fontSize: font.large - 2, fontWeight: '700' },
  end: { alignItems: 'flex-end', paddingLeft: space.xxl },
  line: { fontSize: font.small, textAlign: 'right' },
  distance: { fontWeight: '700' },
  done: {
    position: 'absolute',
    top: space.m,
    right: space.m,
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingLeft: space.m,
    paddingRight: space.s,
    borderRadius: radius.round,
    backgroundColor: '#555555cc',
  },
  mark: { width: 30, height: 30 },
});
