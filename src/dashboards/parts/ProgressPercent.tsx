import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useColors } from '@/core/state/store';
import { radius } from '@/Themes/tokens';
import type { Cell } from './FigureTable';

/** The part of a bar that a percentage fills, 0 to 100. */
export const filledBy = (percent: Cell) => Math.max(0, Math.min(Number.parseFloat(String(percent)) || 0, 100));

interface Props {
  /** A percentage. */
  progress: Cell;
  color: string;
  height?: number;
}

/** A progress bar that is animated when it appears and when its length changes. */
export function ProgressPercent({ progress, color, height = 16 }: Props) {
  const { grayLight } = useColors();
  const part = filledBy(progress);
  return (
    <View role="progressbar" aria-valuenow={part} style={[styles.track, { height, backgroundColor: grayLight }]}>
      <Animated.View style={[growing, { height, backgroundColor: color, width: `${part}%` }]} />
    </View>
  );
}

const growing = {
  animationName: { from: { width: '0%' as const } },
  animationDuration: 1000,
  transitionProperty: 'width' as const,
  transitionDuration: 1000,
};

const styles = StyleSheet.create({ track: { borderRadius: radius.s, overflow: 'hidden' } });
