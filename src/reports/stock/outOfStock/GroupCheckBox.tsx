/*
 * Draws two answers for one field of a row, of which at most one is on. It keeps no state: a press
 * hands `onChange` a copy of the row with the field changed, and the boxes follow once the parent
 * passes that row back as `item`.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';

interface Props<Row> {
  item: Row;
  /** The field that holds the answer. */
  keyValue: keyof Row & string;
  onChange: (item: Row) => void;
  disabled?: boolean;
}

/**
 * The numbers are the values stored in the row: 1 for out of stock, 0 for in stock.
 */
const answers = [
  [1, 'Hết hàng'],
  [0, 'Còn hàng'],
] as const;

/** Out of stock, in stock, or neither after a second press. */
export function GroupCheckBox<Row extends object>({ item, keyValue, onChange, disabled }: Props<Row>) {
  const { accent, greylight, dark } = useColors();
  return (
    <View role="radiogroup" style={styles.answers}>
      {answers.map(([value, title]) => {
        // Compared strictly, so that an unanswered null or undefined is not taken for 0.
        const isOn = item[keyValue] === value;
        // An answer that is on gets the accent colour for 1 and the dark one for 0.
        const color = isOn ? (value ? accent : dark) : greylight;
        return (
          <Press
            key={value}
            role="radio"
            aria-checked={isOn}
            disabled={disabled}
            onPress={() => onChange({ ...item, [keyValue]: isOn ? null : value })}
            style={styles.answer}
          >
            <Icon type="ionicon" name={isOn ? 'checkbox' : 'square-outline'} size={22} color={color} />
            <AppText style={[styles.title, { color }]}>{title}</AppText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { gap: space.xs },
  answer: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { fontSize: font.small, fontWeight: '600' },
});
