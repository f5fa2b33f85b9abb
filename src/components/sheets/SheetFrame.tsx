import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Backdrop } from '@/core/overlay/Backdrop';
import { TapShield } from '@/core/overlay/TapShield';
import { useColors } from '@/core/state/store';
import { StatusIcons } from '@/core/view/StatusIcons';
import { radius, shadow, space } from '@/Themes/tokens';

interface Props {
  locked?: boolean;
  full?: boolean;
  /** Returns whether the sheet closes. */
  onClose: () => boolean;
  /** Receives a function that slides the sheet out and then calls `done`. */
  onSlideOut: (slideOut: (done: () => void) => void) => void;
  children: ReactNode;
}

export function SheetFrame({ locked, full, onClose, onSlideOut, children }: Props) {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const colors = useColors();
  const keyboard = useReanimatedKeyboardAnimation();
  const y = useSharedValue(height);
  const [isLeaving, setLeaving] = useState(false);

  const start = useEffectEvent(() => {
    onSlideOut((done) => {
      setLeaving(true);
      y.set(withTiming(height, { duration: 180 }, () => scheduleOnRN(done)));
    });
    y.set(withTiming(0, { duration: 220 }));
  });
  useEffect(() => start(), []);

  const leave = () => {
    if (!onClose()) y.set(withTiming(0));
  };
  const drag = Gesture.Pan()
    .enabled(!locked)
    .hitSlop({ bottom: 20 })
    .onUpdate((event) => {
      y.set(Math.max(0, event.translationY));
    })
    .onEnd((event) => {
      if (event.translationY > 120 || event.velocityY > 800) scheduleOnRN(leave);
      else y.set(withTiming(0));
    });
  const lift = useAnimatedStyle(() => ({ bottom: -keyboard.height.get() }));
  const move = useAnimatedStyle(() => ({
    paddingBottom: Math.max(0, insets.bottom + keyboard.height.get()),
    transform: [{ translateY: y.get() }],
  }));
  const fade = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, y.get() / height) }));

  return (
    <View style={StyleSheet.absoluteFill} role="dialog" aria-modal>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, fade]}>
        <Backdrop onPress={locked ? undefined : onClose} />
      </Animated.View>
      <Animated.View
        // While the sheet slides out, it ignores a second tap.
        pointerEvents={isLeaving ? 'none' : 'box-none'}
        style={[styles.room, { top: full ? 0 : insets.top + space.xl }, lift]}
      >
        <Animated.View
          style={[
            styles.sheet,
            { backgroundColor: colors.light, borderColor: colors.surface },
            full && { flex: 1, paddingTop: insets.top },
            move,
          ]}
        >
          {full && <StatusIcons ground={colors.light} />}
          <GestureDetector gesture={drag}>
            <View style={styles.grip}>
              {!locked && <View style={[styles.bar, { backgroundColor: colors.grey }]} />}
            </View>
          </GestureDetector>
          {children}
        </Animated.View>
      </Animated.View>
      <TapShield />
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.5)' },
  room: { position: 'absolute', left: 0, right: 0, justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    borderTopWidth: 1,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: shadow.raised,
  },
  grip: { height: 24, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 40, height: 4, borderRadius: 2 },
});
