import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useColors } from '@/core/state/store';
import { radius } from '@/Themes/tokens';

interface Props {
  /** 0 to 100. */
  progress: number;
  color: string;
}

/** A bar that grows to its length, and later from one to the next. */
export function ProgressPercent({ progress, color }: Props) {
  const { primary } = useColors();
  return (
    <View style={[styles.track, { backgroundColor: `${primary}15` }]}>
      <Animated.View style={[styles.fill, growing, { backgroundColor: color, width: `${progress}%` }]} />
    </View>
  );
}

const growing = {
  animationName: { from: { width: '0%' as const } },
  animationDuration: 1000,
  transitionProperty: 'width' as const,
  transitionDuration: 1000,
};

const styles = StyleSheet.create({
  track: { height: 16, borderRadius: radius.s, overflow: 'hidden' },
  fill: { height: '100%' },
});
