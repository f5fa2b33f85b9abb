import { type ReactNode, useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { font, radius, space, touch } from '@/Themes/tokens';
import { typedIn } from './typed';

interface Props {
  boxes: readonly { label: string; length: number; hint?: string }[];
  value: readonly string[];
  isOpen: boolean;
  /** The number of boxes at the beginning that can't be edited. */
  fixed?: number;
  /** Shown between the boxes. */
  separator?: ReactNode;
  onChange: (value: string[]) => void;
  /** Called when none of the boxes has the focus any more. */
  onLeave?: () => void;
}

/** A number in parts, each with a box of its own; the cursor goes from one to the next. */
export function DigitBoxes({ boxes, value, isOpen, fixed = 0, separator, onChange, onLeave }: Props) {
  const { light, dark, grey, hint } = useColors();
  const inputs = useRef<(TextInputInstance | null)[]>([]);
  /** Includes digits that were typed since the last render. */
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);
  const isFirst = useRef(true);

  const enter = (index: number, text: string) => {
    const lengths = boxes.map(({ length }) => length);
    const typed = typedIn(latest.current, { lengths, index, text, isFirst: isFirst.current }, fixed);
    isFirst.current = false;
    latest.current = typed.boxes;
    onChange(typed.boxes);
    if (typed.next >= boxes.length) Keyboard.dismiss();
    else if (typed.next !== index) inputs.current[typed.next]?.focus();
  };
  const leave = () => setTimeout(() => inputs.current.some((input) => input?.isFocused()) || onLeave?.());
  return (
    <View style={styles.boxes}>
      {boxes.map(({ label, length, hint: placeholder }, index) => (
        <View key={label} style={[styles.part, { flex: length }]}>
          {index > 0 && separator}
          <TextInput
            ref={(input) => {
              inputs.current[index] = input;
            }}
            aria-label={label}
            value={value[index]}
            placeholder={placeholder}
            placeholderTextColor={hint}
            editable={isOpen && index >= fixed}
            keyboardType="number-pad"
            autoComplete="off"
            maxFontSizeMultiplier={1.1}
            onFocus={() => {
              isFirst.current = true;
            }}
            onBlur={leave}
            onChangeText={(text) => enter(index, text)}
            style={[
              styles.box,
              { borderColor: grey, backgroundColor: light, color: dark },
              index < fixed && { backgroundColor: dark, color: light },
            ]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: space.xs },
  part: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  box: {
    flex: 1,
    minWidth: 0,
    height: touch,
    padding: 0,
    borderWidth: 1,
    borderRadius: radius.s,
    fontSize: font.title,
    textAlign: 'center',
  },
});
