import { useState } from 'react';
import { FormGroup } from '@/components/form/FormGroup';

interface Props {
  placeholder: string;
  /** What was typed before. */
  text: string | null | undefined;
  onChange: (text: string) => void;
}

export function DayNote({ placeholder, text: first, onChange }: Props) {
  const [text, setText] = useState(first ?? '');
  const change = (next: string) => {
    setText(next);
    onChange(next);
  };
  return (
    <FormGroup
      editable
      multiline
      numberOfLines={2}
      iconName="comment-alt"
      placeholder={placeholder}
      value={text}
      handleChangeForm={change}
    />
  );
}
