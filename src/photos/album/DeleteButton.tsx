import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import { shadow, touch } from '@/Themes/tokens';

const to = (angle: number, duration: number) => withTiming(angle, { duration, easing: Easing.linear });

/** The wiggling button on a photo that can be deleted. */
export function DeleteButton({ onPress }: { onPress: () => unknown }) {
  const { danger, white } = useColors();
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.set(withRepeat(withSequence(to(0.2, 100), to(-0.2, 300), to(0, 100)), -1));
  }, [turn]);
  const wiggling = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}rad` }] }));
  return (
    <Press aria-label="Xoá hình" onPress={() => removeOne(onPress)} style={styles.area}>
      <Animated.View style={[styles.disc, { backgroundColor: danger }, wiggling]}>
        <Icon name="times" size={16} color={white} />
      </Animated.View>
    </Press>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
});
