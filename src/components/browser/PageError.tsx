import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { pageErrorAnimation } from '@/components/animation/animations';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space } from '@/Themes/tokens';

interface Props {
  text?: string;
  detail?: string;
}

/** Shown instead of a page that can't be loaded. */
export function PageError({ text = 'Địa chỉ truy cập không tồn tại', detail }: Props) {
  const { danger, light } = useColors();
  const color = readable(danger, light);
  return (
    <View role="alert" style={styles.error}>
      <Animation source={pageErrorAnimation} style={styles.picture} />
      <AppText style={[styles.text, { color }]}>{text}</AppText>
      {!!detail && <AppText style={[styles.text, { color }]}>{detail}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.l },
  picture: { width: '100%', aspectRatio: 16 / 9 },
  text: { maxWidth: '100%', fontSize: 20, textAlign: 'center' },
});
