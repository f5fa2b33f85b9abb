import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle } from 'react-native';
import { useFaultMark } from '@/components/form/fault';
import { leftOnAndroid } from '@/components/form/leftOnAndroid';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { labelOf } from '@/core/view/label';
import { font, radius, space, touch } from '@/Themes/tokens';
import { type AmountRule, decimalIn, refusalOf, shownDecimal, shownNumber, typedNumber } from './rules';
import { useRowInput } from './useRowInput';

interface Props {
  value: number | null | undefined;
  /** Called at every change, with the typed number or null. */
  onChange: (value: number | null) => void;
  /** Accepts decimals. */
  isDecimal?: true;
  /** False turns 0 into null: an amount can't be 0, but a count can. */
  keepZero?: boolean;
  /** Checked when the field loses the focus. A refused amount is cleared, and a toast says why. */
  rule?: AmountRule;
  /** Called when the field loses the focus, after the check of the rule, with the value that is left. */
  onLeave?: (value: number | null, refused: boolean) => void;
  /** Marks the field as refused. */
  isWrong?: boolean;
  /** The column that is entered here. If a check refuses it, the user is taken to this field. */
  name?: string;
  placeholder?: string;
  label?: string;
  editable?: boolean;
  maxLength?: number;
  /** Index of the row, and the number of rows in the list. The submit key moves to the next row. */
  index?: number;
  totalRow?: number;
  style?: StyleProp<TextStyle>;
}

/** A field for a number. Without `isDecimal`, it shows thousands separators. */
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
  // On a busy phone, the field may be left before it is rendered with its last digit.
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  const change = (next: number | null) => {
    latest.current = next;
    onChange(next);
  };
  const leave = () => {
    setTyped('');
    const left = latest.current;
    const refusal = rule && refusalOf(left, rule);
    if (refusal) {
      ToastError(refusal.text, refusal.title, 'top');
      if (left !== null) change(null);
    }
    onLeave?.(refusal ? null : left, !!refusal);
    return !!refusal && left !== null;
  };
  const rowInput = useRowInput(index, totalRow, leave, label);
  const fault = useFaultMark(name, rowInput.ref, rowInput.ref);
  const text = isDecimal ? shownDecimal(value, typed) : shownNumber(value);
  // Smaller letters keep millions and placeholders whole when three fields share the width of a small phone.
  const isLong = text ? text.length > 8 : (placeholder ?? '').length > 6;
  const fill = isWrong ? colors.warning : editable ? colors.light : colors.surface;
  return (
    <TextInput
      {...rowInput}
      aria-label={labelOf(label)}
      value={text}
      onChangeText={(changed) => {
        fault.end();
        if (isDecimal) setTyped(changed);
        const next = isDecimal ? decimalIn(changed) : typedNumber(changed);
        change(next === 0 && !keepZero ? null : next);
      }}
      placeholder={labelOf(placeholder)}
      placeholderTextColor={isWrong ? colors.black : colors.hint}
      editable={editable}
      maxLength={maxLength}
      maxFontSizeMultiplier={isLong ? 1.15 : 1.3}
      keyboardType={isDecimal ? 'decimal-pad' : 'number-pad'}
      autoCorrect={false}
      returnKeyType={index === undefined ? 'done' : 'next'}
      blurOnSubmit={false}
      selectTextOnFocus={editable && rowInput.selectTextOnFocus}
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
        leftOnAndroid,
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
