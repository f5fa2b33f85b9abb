import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { pageErrorAnimation } from '@/components/animation/animations';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space } from '@/Themes/tokens';

/** In place of a page that can't be shown. */
export function PageError({ address }: { address?: string }) {
  const { danger, light } = useColors();
  const color = readable(danger, light);
  return (
    <View role="alert" style={styles.error}>
      <Animation source={pageErrorAnimation} style={styles.picture} />
      <AppText style={[styles.text, { color }]}>Địa chỉ truy cập không tồn tại</AppText>
      {!!address && <AppText style={[styles.text, { color }]}>{address}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.l },
  picture: { width: '100%', aspectRatio: 16 / 9 },
  text: { fontSize: 20, textAlign: 'center' },
});
