import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { Button } from '@/components/view/Button';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import type { Place } from './searchPlace';

interface Props {
  place: Place;
  onRetry: () => unknown;
}

/** Shows over the preview that the phone's position is being determined, and why. */
export function PlaceNotice({ place: { fix, isLate, message, tries }, onRetry }: Props) {
  if (!fix && isLate) {
    return (
      <View role="alert" style={styles.notice}>
        <AppText style={styles.text}>Vị trí chưa được xác định! vui lòng bấm Thử lại!</AppText>
        <Button title="Thử lại" icon="redo" onPress={onRetry} />
      </View>
    );
  }
  if (fix && !message) return null;
  return (
    <View role="status" style={styles.notice}>
      <View style={styles.circle}>
        <Spinner size={64} width={3} color="#fff" />
        {!!message && <AppText style={styles.tries}>{tries}</AppText>}
      </View>
      <AppText style={styles.text}>{message || 'Đang xác định vị trí...'}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignSelf: 'center',
    alignItems: 'center',
    maxWidth: 320,
    gap: space.m,
    margin: space.xl,
    padding: space.l,
    borderRadius: radius.l,
    backgroundColor: 'rgba(0,0,0,0.65)',
  },
  circle: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  tries: { position: 'absolute', color: '#ff6b5e', fontSize: 30, fontWeight: '700' },
  text: { color: '#fff', fontSize: font.body, fontWeight: '600', textAlign: 'center' },
});
