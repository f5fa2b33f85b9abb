import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  /** Makes the whole card a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What belongs together, raised from the page. */
export function Card({ onPress, style, children }: Props) {
  const { light, surface } = useColors();
  const look = [styles.card, { backgroundColor: light, borderColor: surface }, style];
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [look, pressed && { backgroundColor: surface }]}>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, borderWidth: 1, padding: space.l, gap: space.s, boxShadow: shadow.card },
});
