import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { shadow, touch } from '@/Themes/tokens';

interface Props<Action> {
  /** Handed back with each press. */
  typeAction?: Action;
  /** A name of the Ionicons. */
  iconName?: string;
  iconSize?: number;
  iconColor?: string;
  sizeView?: number;
  backgroundColor?: string;
  onPress: (typeAction: Action) => void;
}

/** A round icon button. */
export function ButtonAction<Action>({
  typeAction,
  iconName = '',
  iconSize = 24,
  iconColor,
  sizeView = 42,
  backgroundColor,
  onPress,
}: Props<Action>) {
  const colors = useColors();
  return (
    <Pressable
      role="button"
      aria-label={iconLabel(iconName)}
      hitSlop={Math.max(0, (touch - sizeView) / 2)}
      onPress={() => onPress(typeAction as Action)}
      style={({ pressed }) => [
        styles.disc,
        { width: sizeView, height: sizeView, backgroundColor: backgroundColor ?? colors.light },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Icon name={iconName} type="ionicon" size={iconSize} color={iconColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 999, alignItems: 'center', justifyContent: 'center', boxShadow: shadow.card },
});
