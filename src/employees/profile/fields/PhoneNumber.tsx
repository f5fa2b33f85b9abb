import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { isOn } from '@/core/format/read';
import { formatPhone } from '@/core/format/validation';
import { useColors } from '@/core/state/store';
import { dial } from '../../parts/contact';
import { useProfileField } from '../useGroupForm';
import { DigitBoxes } from './DigitBoxes';
import type { FieldProps } from './field';
import { ShownText } from './ShownText';
import { digitsOf } from './typed';

/** A phone number with a box for each digit. When a box is emptied, the digits after it stay in their boxes. */
export function PhoneNumber({ field }: FieldProps) {
  const { text, isOpen, change } = useProfileField(field.Ref_Code);
  const [typed, setTyped] = useState(() => digitsOf(text));
  const enter = (digits: string[]) => {
    setTyped(digits);
    change(digits.join(''));
  };
  const boxes = typed.map((_, index) => ({ label: `${field.ItemName ?? ''} ${index + 1}`, length: 1 }));
  return <DigitBoxes boxes={boxes} value={typed} fixed={1} isOpen={isOpen} onChange={enter} />;
}

/** A phone number, with a button to call it if the field's `Ref_Id` is 1. */
export function PhoneText({ field }: FieldProps) {
  const { accent } = useColors();
  const { text } = useProfileField(field.Ref_Code);
  return (
    <View style={styles.shown}>
      <ShownText text={formatPhone(text)} />
      {!!text && isOn(field.Ref_Id) && (
        <ButtonAction iconName="call" iconSize={20} iconColor={accent} onPress={() => dial(text)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  shown: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
