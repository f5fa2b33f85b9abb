import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';

interface Props {
  title: Cell;
  /** Without it the card takes no taps. */
  onPress?: () => void;
  children: ReactNode;
}

/** A card with figures that the summary has loaded. It fills the area that all cards of the summary share. */
export function SummaryCard({ title, onPress, children }: Props) {
  const Box = onPress ? Press : View;
  return (
    <Box onPress={onPress} style={styles.card}>
      <AppText style={styles.title}>{title}</AppText>
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: space.m, gap: space.s },
  title: { fontWeight: '700', textAlign: 'center' },
});
