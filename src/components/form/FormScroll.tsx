import { useCallback, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View, type ViewInstance } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { useTakenHeight } from '@/core/overlay/StripFrame';
import { space } from '@/Themes/tokens';
import { Reveal } from './fault';

/** Points above a field that is scrolled to, so that its title stays visible. */
const above = 120;

/** The scroll view of a form. It keeps the focused field above the keyboard and any message there. */
export function FormScroll({ bottomOffset = space.xl, children, ...props }: KeyboardAwareScrollViewProps) {
  const taken = useTakenHeight();
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  const start = useRef<ViewInstance>(null);
  const reveal = useCallback((field: ViewInstance | TextInputInstance | null) => {
    start.current?.measureInWindow((_x, top) =>
      field?.measureInWindow((_, y) => scroll.current?.scrollTo({ y: y - top - above, animated: true })),
    );
  }, []);
  return (
    <KeyboardAwareScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      bottomOffset={bottomOffset + taken}
      {...props}
    >
      <View ref={start} style={styles.start} />
      <Reveal value={reveal}>{children}</Reveal>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ start: { position: 'absolute', top: 0 } });
