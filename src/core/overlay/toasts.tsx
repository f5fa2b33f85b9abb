import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp } from 'react-native-reanimated';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { shortToast } from '@/platform/shortToast';
import { font, header, radius, shadow, space } from '@/Themes/tokens';
import { useColors } from '../state/store';
import { AppText } from '../view/AppText';
import { readable } from '../view/readable';
import { setToast } from './overlay';

type Kind = 'success' | 'error';
type Position = 'top' | 'Top' | 'bottom';
interface Content {
  kind: Kind;
  message: string;
  title: string;
  position: Position;
}

let shown = 0;
const show = (content: Content) => setToast(<Toast key={++shown} {...content} />);
const usual: Position = device.os === 'ios' ? 'bottom' : 'top';

export const ToastSuccess = (message: unknown, title = 'Thành công', position: Position = usual) =>
  show({ kind: 'success', message: String(message ?? ''), title, position });

export const ToastError = (message: unknown, title = 'Lỗi', position: Position = usual) =>
  show({ kind: 'error', message: String(message ?? ''), title, position });

/** A short note of the phone itself for what happens in the background; an iPhone has none. */
export const alertToast = (text: unknown) => {
  if (device.os === 'android') shortToast(String(text ?? ''));
};

/** Between the buttons of a screen's header a message hides nothing that is needed next; a long one has no room there. */
const placeOf = (position: Position, message: string, { top, bottom }: EdgeInsets) => {
  if (position === 'bottom') return { bottom: bottom + space.xl };
  if (message.length > 50) return { top: top + header.height + space.s };
  return { top: top + space.xs, left: header.button, right: header.button };
};

const marks = { success: '✓', error: '!' };

function Toast({ kind, message, title, position }: Content) {
  const insets = useSafeAreaInsets();
  const colors = useColors();
  useEffect(() => {
    const timer = setTimeout(() => setToast(null), 4000);
    return () => clearTimeout(timer);
  }, []);
  const color = kind === 'success' ? colors.green : colors.red;
  return (
    <Animated.View
      entering={(position === 'bottom' ? FadeInDown : FadeInUp).duration(180)}
      role={kind === 'error' ? 'alert' : 'status'}
      style={[
        styles.toast,
        { backgroundColor: colors.light, borderColor: colors.grayLight },
        placeOf(position, message, insets),
      ]}
    >
      <Pressable style={styles.row} onPress={() => setToast(null)} aria-label="Đóng">
        <View style={[styles.mark, { backgroundColor: color }]}>
          <AppText style={[styles.sign, { color: colors.white }]}>{marks[kind]}</AppText>
        </View>
        <View style={{ flex: 1 }}>
          {!!title && (
            <AppText style={[styles.title, kind === 'error' && { color: readable(colors.red, colors.light) }]}>
              {title}
            </AppText>
          )}
          {!!message && (
            <AppText style={styles.message} numberOfLines={3}>
              {message}
            </AppText>
          )}
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: space.l,
    right: space.l,
    borderRadius: radius.m,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: shadow.raised,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  mark: { width: 28, height: 28, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  sign: { fontWeight: '700' },
  title: { fontSize: font.small },
  message: { fontWeight: '700' },
});
