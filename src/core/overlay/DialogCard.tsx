import { ScrollView, StyleSheet, View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { FadeIn, useAnimatedStyle } from 'react-native-reanimated';
import { Press } from '@/core/view/Press';
import { font, radius, shadow, space, touch } from '@/Themes/tokens';
import { useColors } from '../state/store';
import { AppText } from '../view/AppText';
import { Backdrop } from './Backdrop';
import { TapShield } from './TapShield';

export interface DialogButton {
  text: string;
  action?: () => unknown;
  style?: 'default' | 'cancel' | 'destructive';
}

interface Props {
  title: string;
  text: string;
  buttons: DialogButton[];
  onPress: (button: DialogButton) => void;
  onOutside?: () => void;
}

export function DialogCard({ title, text, buttons, onPress, onOutside }: Props) {
  const colors = useColors();
  const besides = buttons.length === 2 && buttons.every((button) => button.text.length <= 14);
  // The keyboard may stay open, and would cover the buttons.
  const keyboard = useReanimatedKeyboardAnimation();
  const aboveKeyboard = useAnimatedStyle(() => ({ paddingBottom: space.xl - keyboard.height.get() }));
  return (
    <Animated.View entering={FadeIn.duration(120)} style={[styles.backdrop, aboveKeyboard]}>
      <Backdrop onPress={onOutside} />
      <View
        role="alertdialog"
        aria-modal
        style={[styles.card, { backgroundColor: colors.light, borderColor: colors.surface }]}
      >
        {!!title && <AppText style={styles.title}>{title}</AppText>}
        {!!text && (
          <ScrollView style={styles.scroll}>
            <AppText style={styles.text}>{text}</AppText>
          </ScrollView>
        )}
        <View style={[styles.buttons, besides && styles.besides]}>
          {buttons.map((button) => {
            const quiet = button.style === 'cancel';
            const color = button.style === 'destructive' ? colors.danger : colors.primary;
            return (
              <Press
                key={button.text}
                onPress={() => onPress(button)}
                style={[styles.button, besides && { flex: 1 }, { backgroundColor: quiet ? colors.surface : color }]}
              >
                <AppText style={[styles.label, !quiet && { color: colors.white }]}>{button.text}</AppText>
              </Press>
            );
          })}
        </View>
      </View>
      <TapShield />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0,0,0,0.5)',
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xl,
  },
  card: {
    width: '100%',
    maxWidth: 360,
    maxHeight: '85%',
    borderRadius: radius.l,
    borderWidth: 1,
    padding: space.xl,
    gap: space.m,
    boxShadow: shadow.raised,
  },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  scroll: { flexGrow: 0 },
  text: { textAlign: 'center', lineHeight: 22 },
  buttons: { gap: space.s, marginTop: space.s },
  besides: { flexDirection: 'row' },
  button: {
    minHeight: touch,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.s,
  },
  label: { fontWeight: '600', textAlign: 'center' },
});
