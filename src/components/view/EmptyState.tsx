import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Button } from './Button';

interface Props {
  text: string;
  icon?: string;
  detail?: string;
  /** Offers to try again: the state is then a failure, not an empty list. */
  onRetry?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Shown instead of a list that has no rows or could not be loaded. */
export function EmptyState({ text, detail, onRetry, icon = onRetry ? 'exclamation-circle' : 'inbox', style }: Props) {
  const colors = useColors();
  return (
    <View role={onRetry ? 'alert' : 'status'} style={[styles.state, style]}>
      <View style={[styles.disc, { backgroundColor: colors.surface }]}>
        <Icon name={icon} size={28} color={colors.accent} />
      </View>
      <AppText style={styles.text}>{text}</AppText>
      {!!detail && <AppText style={[styles.detail, { color: colors.greylight }]}>{detail}</AppText>}
      {onRetry && <Button title="Thử lại" icon="redo" kind="quiet" onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.xl },
  disc: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font.title, fontWeight: '600', textAlign: 'center' },
  detail: { fontSize: font.small, textAlign: 'center' },
});
