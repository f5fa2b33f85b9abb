import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { doneAnimation } from '@/components/animation/animations';
import { useColors } from '@/core/state/store';

/** Marks the card of a store whose check-ins all have a check-out. */
export function DoneMark({ finish }: { finish: number }) {
  const { green } = useColors();
  if (!finish || finish % 2) return null;
  return (
    <View role="img" aria-label="Đã hoàn thành" style={styles.corner}>
      <Animation source={doneAnimation} loop={false} color={green} style={styles.mark} />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, left: 0 },
  mark: { width: 40, height: 40 },
});
