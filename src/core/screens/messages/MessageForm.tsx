import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { APPNAME, ICON_NOTIFY } from '@/editions/config';
import { bar, font, radius, shadow, space } from '@/Themes/tokens';

export interface MessageFormHandle {
  /** Shows a message for `duration` milliseconds, by default 1500. */
  showMessage(title?: string, message?: string, duration?: number): void;
}

interface Props {
  ref?: Ref<MessageFormHandle>;
  animation?: 'zoom' | 'slideX' | 'slideY';
  position?: 'top' | 'center' | 'bottom';
  type?: 'info' | 'success' | 'warning' | 'error';
  messageHeight?: number;
  textStyle?: StyleProp<TextStyle>;
  messageStyle?: StyleProp<ViewStyle>;
  /** The banner was pressed. */
  callBack?: () => void;
}

const entry = 700;
const exit = 550;
/** The steps of the animation: before the entry, shown, after the exit. */
const [away, here, gone] = [0, 1, 2];

/** The banner of the homes: `ref.current?.showMessage(title, text, 7000)`. */
export function MessageForm(props: Props) {
  const { animation = 'slideX', position = 'top', type, messageHeight = 70, textStyle, messageStyle } = props;
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const [texts, setTexts] = useState<{ title?: string; message?: string }>();
  const way = useSharedValue(away);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const next = (step: () => void, wait: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(step, wait);
  };
  const leave = () => {
    way.set(withTiming(gone, { duration: exit, easing: Easing.inOut(Easing.ease) }));
    next(() => setTexts(undefined), exit);
  };
  const showMessage: MessageFormHandle['showMessage'] = (title, message, duration = 1500) => {
    setTexts({ title, message });
    way.set(away);
    way.set(
      withTiming(here, { duration: entry, easing: animation === 'slideX' ? Easing.elastic(0.8) : Easing.bounce }),
    );
    next(leave, duration);
  };
  useImperativeHandle(props.ref, () => ({ showMessage }));

  const start = position === 'bottom' ? 70 : -70;
  const motion = useAnimatedStyle(() => {
    const at = way.get();
    if (animation === 'slideX') return { transform: [{ translateX: (at - here) * width }] };
    if (animation === 'slideY') {
      const translateY = interpolate(at, [away, 0.3, here, gone], [start, -start / 14, 0, start]);
      return { opacity: interpolate(at, [away, 0.3, here, gone], [0, 1, 1, 0]), transform: [{ translateY }] };
    }
    const scale = interpolate(at, [away, here, gone], [0.3, 1, 0.3]);
    return { opacity: interpolate(at, [away, 0.4, here, gone], [0, 1, 1, 0]), transform: [{ scale }] };
  });

  if (!texts) return null;
  const types = { info: colors.info, success: colors.success, warning: colors.warning, error: colors.danger };
  const { fill, ink } = filled(type ? types[type] : colors.info);
  const color = { color: ink };
  return (
    <Animated.View style={[styles.band, { top: top + bar }, motion]} pointerEvents="box-none">
      <Pressable
        role="alert"
        onPress={() => {
          leave();
          props.callBack?.();
        }}
        style={[styles.box, { minHeight: messageHeight, backgroundColor: fill }, messageStyle]}
      >
        <View style={styles.head}>
          <View style={[styles.disc, { backgroundColor: colors.light }]}>
            <Image source={ICON_NOTIFY} style={styles.icon} />
          </View>
          <View>
            <AppText style={[styles.name, color]}>{APPNAME}</AppText>
            <AppText style={[styles.now, color]}>Ngay bây giờ</AppText>
          </View>
        </View>
        <AppText numberOfLines={1} style={[styles.name, color, textStyle]}>
          {texts.title}
        </AppText>
        <AppText numberOfLines={2} style={[styles.message, color, textStyle]}>
          {texts.message}
        </AppText>
      </Pressable>
      <Pressable
        role="button"
        aria-label="Đóng"
        hitSlop={space.m}
        onPress={leave}
        style={[styles.close, { backgroundColor: colors.light }]}
      >
        <Icon name="close" type="ionicon" size={14} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, zIndex: 100, padding: 10 },
  box: { borderRadius: 15, padding: space.m, gap: space.xs, boxShadow: shadow.raised },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  disc: { width: 34, height: 34, borderRadius: radius.round, overflow: 'hidden' },
  icon: { width: 34, height: 34 },
  name: { fontSize: 14, fontWeight: '700' },
  now: { fontSize: font.tiny, fontStyle: 'italic' },
  message: { fontSize: 12 },
  close: {
    position: 'absolute',
    top: 0,
    right: space.s,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: shadow.card,
  },
});
