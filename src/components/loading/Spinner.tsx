import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

interface Props {
  size: number;
  /** Thickness of the line. */
  width: number;
  color: string;
}

/** A turning arc. */
export function Spinner({ size, width, color }: Props) {
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.set(withRepeat(withTiming(360, { duration: 900, easing: Easing.linear }), -1));
  }, [turn]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const arc = { width: size, height: size, borderRadius: size / 2, borderWidth: width, borderColor: color };
  return <Animated.View style={[arc, { borderRightColor: 'transparent' }, turning]} />;
}
