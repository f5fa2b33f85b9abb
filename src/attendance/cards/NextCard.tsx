import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import { CardLabel, titleOf, useCardSize } from './card';
import face from './face.json';

interface Props {
  place: number;
  busy: boolean;
  onPress: () => unknown;
}

/** The mark that comes next: a tap takes it. */
export function NextCard({ place, busy, onPress }: Props) {
  const { light, accent } = useColors();
  const size = useCardSize();
  return (
    <Pressable
      role="button"
      aria-label={titleOf(place)}
      aria-busy={busy}
      disabled={busy}
      onPress={() => onPress()}
      style={({ pressed }) => [
        styles.card,
        size,
        { backgroundColor: light, borderColor: accent },
        pressed && { opacity: 0.7 },
      ]}
    >
      <CardLabel place={place} />
      <View style={styles.middle}>
        {busy ? <ActivityIndicator size="large" color={accent} /> : <Animation source={face} style={styles.face} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 2, padding: space.s, alignItems: 'flex-start' },
  middle: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  face: { width: 132, height: 132 },
});
