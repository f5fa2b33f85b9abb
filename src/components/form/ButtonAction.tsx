import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { shadow, touch } from '@/Themes/tokens';

interface Props<Action> {
  /** Passed to `onPress`. */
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
    <Press
      aria-label={iconLabel(iconName)}
      hitSlop={Math.max(0, (touch - sizeView) / 2)}
      onPress={() => onPress(typeAction as Action)}
      style={[styles.disc, { width: sizeView, height: sizeView, backgroundColor: backgroundColor ?? colors.light }]}
    >
      <Icon name={iconName} type="ionicon" size={iconSize} color={iconColor} />
    </Press>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 999, alignItems: 'center', justifyContent: 'center', boxShadow: shadow.card },
});
