import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { pageLoadingAnimation } from '@/components/animation/animations';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';

/** Covers a page while it loads. */
export function LoadingCover() {
  const { surface, accent } = useColors();
  return (
    <View role="status" style={[styles.cover, { backgroundColor: surface }]}>
      <AppText style={[styles.loading, { color: accent }]}>Đang tải trang</AppText>
      <Animation source={pageLoadingAnimation} style={styles.animation} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: 120 },
  loading: { fontSize: 12 },
  animation: { width: '70%', height: '70%' },
});
