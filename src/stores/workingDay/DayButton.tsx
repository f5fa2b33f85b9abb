import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { storeListAnimation } from '@/components/animation/animations';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font } from '@/Themes/tokens';

interface Props {
  label: string;
  /** In place of the label. */
  icon?: string;
  size: number;
  busy: boolean;
  onPress: () => void;
}

/** The round button that starts and ends the working day. */
export function DayButton({ label, icon, size, busy, onPress }: Props) {
  const { fill, letters } = filled(useColors().primary);
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { width: size, height: size }, pressed && { opacity: 0.7 }]}
    >
      <View style={StyleSheet.absoluteFill} pointerEvents="none">
        <Animation source={storeListAnimation} color={fill} style={styles.pulse} />
      </View>
      {busy && <ActivityIndicator color={letters} />}
      {!busy && !!icon && <Icon name={icon} size={18} color={letters} />}
      {!busy && !icon && (
        <AppText maxFontSizeMultiplier={1.1} style={[styles.label, { color: letters }]}>
          {label}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  pulse: { flex: 1 },
  label: { fontSize: font.large, fontWeight: '700' },
});
