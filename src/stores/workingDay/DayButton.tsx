import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { storeListAnimation } from '@/components/animation/animations';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { font } from '@/Themes/tokens';

interface Props {
  label: string;
  /** Shown instead of the label. */
  icon?: string;
  size: number;
  busy: boolean;
  onPress: () => void;
}

/** The round button that starts and ends the working day. */
export function DayButton({ label, icon, size, busy, onPress }: Props) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <Press
      aria-label={label}
      aria-busy={busy}
      disabled={busy}
      onPress={onPress}
      style={[styles.button, { width: size, height: size }]}
    >
      <View style={StyleSheet.absoluteFill} pointerEvents="none">
        <Animation source={storeListAnimation} color={fill} style={styles.pulse} />
      </View>
      {busy && <ActivityIndicator color={ink} />}
      {!busy && !!icon && <Icon name={icon} size={18} color={ink} />}
      {!busy && !icon && (
        <AppText maxFontSizeMultiplier={1.1} style={[styles.label, { color: ink }]}>
          {label}
        </AppText>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  pulse: { flex: 1 },
  label: { fontSize: font.large, fontWeight: '700' },
});
