import { useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import type { Palette } from '@/Themes/palettes';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Look {
  fill: string;
  ink: string;
  edge?: string;
}

const kinds = {
  primary: ({ primary }: Palette) => filled(primary),
  danger: ({ danger }: Palette) => filled(danger),
  quiet: ({ surface, dark, grayLight }: Palette) => ({ fill: surface, ink: dark, edge: grayLight }),
  plain: ({ transparent, accent }: Palette) => ({ fill: transparent, ink: accent }),
};

interface Props {
  title: string;
  /** If it returns a promise, the button is busy and ignores presses until the promise has settled. */
  onPress: () => unknown;
  kind?: keyof typeof kinds;
  icon?: string;
  /** Replaces the colour of `kind`. */
  color?: string;
  /** For the buttons of a choice. The chosen one is filled, and has a tick instead of its icon. */
  chosen?: boolean;
  disabled?: boolean;
  busy?: boolean;
  /** For several buttons in a line. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  title,
  onPress,
  kind = 'primary',
  icon,
  color,
  chosen,
  disabled,
  busy,
  isSmall,
  style,
}: Props) {
  const look = chosen === undefined ? kind : chosen ? 'primary' : 'quiet';
  const colors = useColors();
  const { fill, ink, edge = fill }: Look = color ? filled(color) : kinds[look](colors);
  const shownIcon = chosen ? 'check' : icon;
  const [working, setWorking] = useState(false);
  const held = useRef(false);
  const waits = busy || working;

  const press = async () => {
    if (held.current) return;
    held.current = true;
    try {
      const result = onPress();
      if (!(result instanceof Promise)) return;
      setWorking(true);
      await result;
    } finally {
      held.current = false;
      setWorking(false);
    }
  };

  return (
    <Press
      aria-busy={waits}
      aria-pressed={chosen}
      disabled={disabled || waits}
      onPress={() => void press()}
      style={[
        styles.button,
        isSmall && styles.small,
        { backgroundColor: fill, borderColor: edge },
        disabled && { opacity: 0.45 },
        style,
      ]}
    >
      {waits && <ActivityIndicator size="small" color={ink} />}
      {!waits && !!shownIcon && <Icon name={shownIcon} size={16} color={ink} />}
      <AppText style={[styles.title, isSmall && { fontSize: font.small }, { color: ink }]}>{title}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    minWidth: touch,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.m,
    borderWidth: 1,
  },
  small: { minHeight: touch, paddingHorizontal: space.m, borderRadius: radius.s },
  title: { flexShrink: 1, fontWeight: '600', textAlign: 'center' },
});
