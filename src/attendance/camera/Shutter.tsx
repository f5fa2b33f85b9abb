import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';

interface Props {
  onPress: () => unknown;
  /** Seconds until it releases itself. */
  count?: number;
  busy?: boolean;
}

/** The round button that takes the picture. */
export function Shutter({ onPress, count = 0, busy = false }: Props) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <Pressable
      role="button"
      aria-label="Chụp"
      aria-busy={busy}
      disabled={busy}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.ring, pressed && { transform: [{ scale: 0.94 }] }]}
    >
      <View style={[styles.disc, { backgroundColor: fill }]}>
        {busy && <ActivityIndicator color={ink} />}
        {!busy && count > 0 && (
          <AppText role="timer" style={[styles.count, { color: ink }]}>
            {count}
          </AppText>
        )}
        {!busy && !count && <Icon name="camera" size={28} color={ink} />}
      </View>
    </Pressable>
  );
}

export const shutterSize = 84;

const styles = StyleSheet.create({
  ring: {
    width: shutterSize,
    height: shutterSize,
    borderRadius: shutterSize / 2,
    borderWidth: 4,
    borderColor: '#fff',
    padding: 4,
  },
  disc: { flex: 1, borderRadius: shutterSize / 2, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 32, fontWeight: '700' },
});
