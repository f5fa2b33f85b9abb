import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';
import { CardLabel, titleOf, useCardSize } from './card';
import face from './face.json';

interface Props {
  markIndex: number;
  busy: boolean;
  onPress: () => unknown;
}

/** The mark that comes next: a tap takes it. */
export function NextCard({ markIndex, busy, onPress }: Props) {
  const { light, accent } = useColors();
  const size = useCardSize();
  return (
    <Press
      aria-label={titleOf(markIndex)}
      aria-busy={busy}
      disabled={busy}
      onPress={() => onPress()}
      style={[styles.card, size, { backgroundColor: light, borderColor: accent }]}
    >
      <CardLabel markIndex={markIndex} />
      <View style={styles.middle}>
        {busy ? <ActivityIndicator size="large" color={accent} /> : <Animation source={face} style={styles.face} />}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 2, padding: space.s, alignItems: 'flex-start' },
  middle: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  face: { width: 132, height: 132 },
});
