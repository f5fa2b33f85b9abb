import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export interface Shaking {
  shake: () => void;
}

/** Its content can shake sideways, to show where something is missing. */
export function Shake({ ref, children }: { ref: Ref<Shaking>; children: ReactNode }) {
  const x = useSharedValue(0);
  useImperativeHandle(ref, () => ({
    shake: () => {
      const swing = withRepeat(withTiming(-8, { duration: 70 }), 6, true);
      x.set(withSequence(withTiming(8, { duration: 35 }), swing, withTiming(0, { duration: 35 })));
    },
  }));
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return <Animated.View style={moved}>{children}</Animated.View>;
}
