/*
 * Draws a small title with its value below, either as plain content or as a tile. With `onPress`
 * the whole box can be pressed; without it, a plain view is used.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { FittedText } from '@/core/view/FittedText';
import { Press } from '@/core/view/Press';
import { font, radius, space } from '@/Themes/tokens';
import type { Cell } from './FigureTable';

interface Props {
  title: Cell;
  value: Cell;
  /** Adds a background and padding. */
  isTile?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A figure below its title. Several figures in a row share the width equally. */
export function Figure({ title, value, isTile, onPress, style }: Props) {
  const { greylight, surface } = useColors();
  const Box = onPress ? Press : View;
  return (
    <Box onPress={onPress} style={[styles.figure, isTile && [styles.tile, { backgroundColor: surface }], style]}>
      <AppText style={[styles.title, { color: greylight }]}>{title}</AppText>
      <FittedText style={styles.value}>{value}</FittedText>
    </Box>
  );
}

/**
 * A basis of 0 with equal growth makes widths independent of the content: three figures in 300
 * free points get 100 each. If one title wraps, `space-between` keeps the values of equally high
 * boxes at the bottom.
 */
const styles = StyleSheet.create({
  figure: { flexGrow: 1, flexBasis: 0, justifyContent: 'space-between', alignItems: 'center', gap: 2 },
  tile: { padding: space.s, borderRadius: radius.s },
  title: { fontSize: font.small, textAlign: 'center' },
  value: { fontWeight: '700', textAlign: 'center' },
});
