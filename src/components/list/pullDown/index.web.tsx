import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Spinner } from '@/components/loading/Spinner';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, shadow, space } from '@/Themes/tokens';
import type { PullDownProps } from './types';

/** Points that a finger moves down before the list refreshes. */
const far = 90;
const resting = 64;

interface Props extends PullDownProps {
  /** The scroll view sets both, and passes itself as `children`. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const fingerOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

/** React Native's own control does nothing in a browser. */
export function PullDown({ refreshing, onRefresh, title, style, children }: Props) {
  const { accent, light, surface } = useColors();
  const box = useRef<ViewInstance>(null);
  const from = useRef<number>(undefined);
  const pulled = useSharedValue(0);

  const isAtTop = () => ((box.current as unknown as Element | null)?.lastElementChild?.scrollTop ?? 0) <= 0;
  const begin = (event: GestureResponderEvent) => {
    from.current = isAtTop() ? fingerOf(event) : undefined;
  };
  const move = (event: GestureResponderEvent) => {
    if (from.current === undefined) return;
    if (!isAtTop()) from.current = undefined;
    pulled.set(from.current === undefined ? 0 : Math.max(0, Math.min(fingerOf(event) - from.current, far * 1.3)));
  };
  const end = () => {
    if (pulled.get() >= far && !refreshing) onRefresh();
    from.current = undefined;
    pulled.set(withTiming(0, { duration: 300 }));
  };

  const drop = useAnimatedStyle(() => {
    const part = refreshing ? 1 : pulled.get() / far;
    return { opacity: Math.min(1, part * 1.5), transform: [{ translateY: (part - 1) * resting }] };
  });
  return (
    <View
      ref={box}
      style={[style, styles.box]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      <Animated.View style={[styles.place, drop]} pointerEvents="none">
        <View style={[styles.pill, { backgroundColor: light, borderColor: surface }]}>
          <Spinner size={18} width={2} color={accent} />
          {!!title && <AppText style={styles.title}>{title}</AppText>}
        </View>
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Otherwise the browser reloads the page.
  box: { overflow: 'hidden', overscrollBehavior: 'contain' } as ViewStyle,
  place: { position: 'absolute', top: space.m, left: 0, right: 0, zIndex: 1, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.s,
    borderRadius: radius.round,
    borderWidth: 1,
    boxShadow: shadow.card,
  },
  title: { fontSize: font.small, paddingRight: space.xs },
});
