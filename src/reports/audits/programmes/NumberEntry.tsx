import { useState } from 'react';
import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { plainAlert } from '@/core/overlay/dialogs';
import { entryOf } from './rows';

interface Props extends Pick<FormGroupProps, 'label' | 'placeholder' | 'editable' | 'containerStyle'> {
  value: string | number | null | undefined;
  /** Only the whole part counts. */
  isWhole?: boolean;
  onChange: (value: string | number) => void;
}

/** A field for numbers. Any other text clears it. */
export function NumberEntry({ value, isWhole, onChange, ...field }: Props) {
  const [typed, setTyped] = useState('');
  const numberIn = (text: string) => (isWhole && text ? Math.trunc(Number(text)) : entryOf(text));
  const change = (text: string) => {
    const isNumber = !Number.isNaN(Number(text));
    if (!isNumber) plainAlert('Bạn phải nhập số cho mục số lượng.');
    setTyped(isNumber ? text : '');
    onChange(isNumber ? numberIn(text) : '');
  };
  return (
    <FormGroup
      {...field}
      keyboardType={isWhole ? 'number-pad' : 'numeric'}
      selectTextOnFocus
      // Show the text as it was typed, because the value may lack its decimals.
      value={numberIn(typed) === value ? typed : (value ?? '')}
      handleChangeForm={change}
    />
  );
}
