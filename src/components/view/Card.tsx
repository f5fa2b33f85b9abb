import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  /** Makes the whole card a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A raised box for content that belongs together. */
export function Card({ onPress, style, children }: Props) {
  const { light, surface } = useColors();
  const look = [styles.card, { backgroundColor: light, borderColor: surface }, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Press onPress={onPress} style={look}>
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, borderWidth: 1, padding: space.l, gap: space.s, boxShadow: shadow.card },
});
