import { useLayoutEffect, useReducer, useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { leftOnAndroid } from '@/components/form/leftOnAndroid';
import { Icon } from '@/components/icon/Icon';
import { iconLabel } from '@/components/icon/labels';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { font, radius, touch } from '@/Themes/tokens';
import { type Amount, oneLess, oneMore, shownNumber, typedNumber } from './rules';
import { useRowInput } from './useRowInput';

interface Props<Item> {
  /** Passed to `handerNumberChange`. */
  item?: Item;
  value?: Amount;
  /** Index of the row, and the number of rows in the list. The submit key moves to the next row. */
  index?: number;
  totalRow?: number;
  placeholderText?: string;
  handerNumberChange?: (item: Item, value: number | null) => void;
  /** The value is sent and can't be changed any more, except by typing if `editable` is true. */
  upload?: boolean | null;
  editable?: boolean;
  showIcon?: boolean;
  iconSize?: number;
  iconColor?: string;
  /** A new value draws the control again. */
  reloadNum?: unknown;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** A whole number between a minus and a plus button; it shows what the caller passes back as `value`. */
export function NumPad_V2<Item>({
  item,
  value,
  index,
  totalRow,
  placeholderText,
  handerNumberChange,
  upload,
  editable = !upload,
  showIcon = true,
  iconSize,
  iconColor,
  containerStyle,
  inputStyle,
  iconStyle,
}: Props<Item>) {
  const colors = useColors();
  const rowInput = useRowInput(index, totalRow);
  const change = (next: number | null) => handerNumberChange?.(item as Item, next);
  // A busy phone delivers several presses together, before the first one is rendered.
  const latest = useRef(value);
  const [, drawAgain] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    latest.current = value;
  });
  const press = (next: (value: Amount) => number | null) => {
    latest.current = next(latest.current);
    change(latest.current);
    // The caller may have refused the number.
    drawAgain();
  };
  const step = (name: string, next: (value: Amount) => number | null) =>
    showIcon && (
      <Press
        aria-label={iconLabel(name)}
        disabled={!!upload}
        onPress={() => press(next)}
        style={[styles.touch, upload && { opacity: 0.4 }]}
      >
        <View
          style={[
            styles.disc,
            { width: iconSize ? iconSize + 7 : 25, height: iconSize ? iconSize + 7 : 25, backgroundColor: colors.dark },
            iconStyle,
          ]}
        >
          <Icon name={name} size={iconSize ?? 13} color={iconColor ?? colors.light} />
        </View>
      </Press>
    );
  return (
    <View style={[styles.row, containerStyle]}>
      {step('minus', oneLess)}
      <TextInput
        {...rowInput}
        aria-label={placeholderText}
        value={shownNumber(value)}
        onChangeText={(text) => change(typedNumber(text))}
        placeholder={placeholderText}
        placeholderTextColor={colors.hint}
        editable={editable}
        // Seven digits and their separators. Android would cut off the end of a longer text, such as 1,234,567 at 8.
        maxLength={9}
        maxFontSizeMultiplier={1.3}
        keyboardType="number-pad"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        blurOnSubmit={false}
        style={[
          styles.input,
          { color: colors.dark, outlineColor: colors.accent },
          !upload && { backgroundColor: colors.light },
          inputStyle,
          leftOnAndroid,
        ]}
      />
      {step('plus', oneMore)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  touch: { minWidth: touch, minHeight: touch, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minWidth: 40,
    minHeight: 36,
    marginHorizontal: 3,
    borderRadius: radius.s,
    fontSize: font.small,
    textAlign: 'center',
  },
});
