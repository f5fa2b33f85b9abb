import { useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type AmountRule, decimalIn, refusalOf, shownDecimal, shownNumber, typedNumber } from './rules';
import { useRowInput } from './useRowInput';

interface Props {
  value: number | null | undefined;
  /** Every change, with the number typed or null. */
  onChange: (value: number | null) => void;
  /** Takes more than whole numbers. */
  isDecimal?: true;
  /** False empties the field at 0: an amount, not a count. */
  keepZero?: boolean;
  /** An amount that breaks it is emptied as the field is left, with the rule's text in a toast. */
  rule?: AmountRule;
  /** After the rule, with what remains. */
  onLeave?: (value: number | null, refused: boolean) => void;
  /** Marks a refused field until its caller takes the mark away. */
  isWrong?: boolean;
  /** The column that it holds: a refusal of that leads here. */
  name?: string;
  placeholder?: string;
  label?: string;
  editable?: boolean;
  maxLength?: number;
  /** Position in the list, and the rows of the list: the submit key goes from row to row. */
  index?: number;
  totalRow?: number;
  style?: StyleProp<TextStyle>;
}

/** A number, a whole one with thousands separators. */
export function NumberField({
  value = null,
  onChange,
  isDecimal,
  keepZero = true,
  rule,
  onLeave,
  isWrong,
  name,
  placeholder,
  label = placeholder,
  editable = true,
  maxLength,
  index,
  totalRow,
  style,
}: Props) {
  const colors = useColors();
  const [typed, setTyped] = useState('');
  const rowInput = useRowInput(index, totalRow, () => {
    setTyped('');
    const refusal = rule && refusalOf(value, rule);
    if (refusal) {
      ToastError(refusal.text, refusal.title, 'top');
      if (value !== null) onChange(null);
    }
    onLeave?.(refusal ? null : value, !!refusal);
  });
  const fault = useFaultMark(name, rowInput.ref, rowInput.ref);
  const text = isDecimal ? shownDecimal(value, typed) : shownNumber(value);
  // Millions and hints are read whole where three fields share the width of a small phone.
  const isLong = text ? text.length > 8 : (placeholder ?? '').length > 6;
  const fill = isWrong ? colors.warning : editable ? colors.light : colors.surface;
  return (
    <TextInput
      {...rowInput}
      aria-label={label}
      value={text}
      onChangeText={(changed) => {
        fault.end();
        if (isDecimal) setTyped(changed);
        const next = isDecimal ? decimalIn(changed) : typedNumber(changed);
        onChange(next === 0 && !keepZero ? null : next);
      }}
      placeholder={placeholder}
      placeholderTextColor={isWrong ? colors.black : colors.hint}
      editable={editable}
      maxLength={maxLength}
      maxFontSizeMultiplier={isLong ? 1.15 : 1.3}
      keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
      autoCorrect={false}
      returnKeyType={index === undefined ? 'done' : 'next'}
      blurOnSubmit={false}
      selectTextOnFocus={editable}
      style={[
        styles.input,
        {
          color: isWrong ? colors.black : colors.dark,
          backgroundColor: fill,
          borderColor: colors.grayLight,
          outlineColor: colors.accent,
        },
        style,
        isLong && styles.long,
        fault.edge,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  long: { fontSize: font.small, paddingHorizontal: space.xs },
  input: {
    minWidth: 0,
    minHeight: touch,
    borderWidth: 1,
    borderRadius: radius.s,
    paddingHorizontal: space.s,
    fontSize: font.body,
    textAlign: 'center',
  },
});
