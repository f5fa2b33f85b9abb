import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { useProfileField } from '../useGroupForm';
import { DigitBoxes } from './DigitBoxes';
import type { FieldProps } from './field';
import { dayIn, partsOf } from './typed';

const parts = [
  { name: 'Ngày', length: 2, hint: 'DD' },
  { name: 'Tháng', length: 2, hint: 'MM' },
  { name: 'Năm', length: 4, hint: 'YYYY' },
];

/** A date in three boxes. The value changes only when the date is complete. */
export function DateInput({ field }: FieldProps) {
  const { red, light } = useColors();
  const { text, isOpen, change } = useProfileField(field.Ref_Code);
  const [typed, setTyped] = useState(() => partsOf(text));
  const enter = (next: string[]) => {
    setTyped(next);
    const day = dayIn(next);
    if (day !== undefined) change(day);
  };
  return (
    <View style={styles.field}>
      <DigitBoxes
        boxes={parts.map(({ name, ...box }) => ({ ...box, label: `${field.ItemName ?? ''}: ${name}` }))}
        value={typed}
        isOpen={isOpen}
        separator={<AppText>/</AppText>}
        onChange={enter}
        // An incomplete date is replaced by the current value.
        onLeave={() => setTyped((left) => (dayIn(left) === undefined ? partsOf(text) : left))}
      />
      {dayIn(typed) === null && (
        <AppText role="alert" style={{ fontSize: font.small, color: readable(red, light) }}>
          Ngày này không có trong lịch
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: space.xs, maxWidth: 280 } });
